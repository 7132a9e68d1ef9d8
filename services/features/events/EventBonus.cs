namespace Korvane.Services;

/// <summary>What the Postcards of the season's costumes bring to one event.</summary>
sealed class EventBonus(Engagement engagement)
{
    public IEnumerable<MemoriaSkillData> SkillsOf(int costumeId) =>
        from bonus in Tables.AvatarBonus
        let schedule = Tables.AvatarBonusSchedule.Row(bonus.ScheduleId)
        where bonus.SubUnitAvatarId == costumeId && engagement.Call.Now.IsWithin(schedule.StartAt, schedule.EndAt)
        from skill in engagement.Type.MemoriaBonusSkills(engagement.Id)
        where skill.Id == bonus.MemoriaSkillId
        select skill;

    /// <summary>The share that is added to a drop. A passing bonus raises only the events' own money, the medals.</summary>
    public float RateFor(IGameEventReward reward, IEnumerable<int> costumeIds, float presentRate) =>
        costumeIds.SelectMany(SkillsOf).Select(skill => skill.SkillEffect).OfType<MemoriaSkillEffectData>().MemoriaBonusRateSum(
            MemoriaEffectType.event_gain_bonus, reward.ItemType, reward.ItemId, reward.ItemType == ItemType.medal ? presentRate : 0,
            engagement.Type.ToDropBonusRateLimit(engagement.Id));
}
