namespace Korvane.Network.Models;

/// <summary>Which avatars raise what an event drops, and by how much.</summary>
public sealed class GameEventAvatarBonusModel(RaidType raidType, int raidId)
{
    readonly MemoriaSkillEffectData[] gainEffects =
        raidType.MemoriaBonusSkillEffects(raidId).AllWith(effect => effect.EffectType, MemoriaEffectType.event_gain_bonus);
    readonly float rateLimit = raidType.ToDropBonusRateLimit(raidId);
    int[] scheduleIds = [];
    SubUnitAvatarData[] bonusAvatars = [];

    public RaidType RaidType => raidType;
    public int RaidId => raidId;

    /// <summary>Looked up again whenever other schedules are running.</summary>
    public SubUnitAvatarData[] MemoriaBonusAvatars
    {
        get
        {
            int[] running = [.. MasterDataManager.Current.AvatarBonusSchedule.Where(row => !row.IsOutOfDate).Select(row => row.Id)];
            if (!running.SequenceEqual(scheduleIds))
                (scheduleIds, bonusAvatars) = (running, FindBonusAvatars(running));
            return bonusAvatars;
        }
    }

    public int[] ValidMemoriaBonusAvatarIds => [.. MemoriaBonusAvatars.Where(avatar => avatar.IsValid).Select(avatar => avatar.Id)];

    /// <summary>Of each kind of unit that the player owns with one of these avatars, the one that wears the highest.</summary>
    public static IEnumerable<UnitPlayerSubUnit> MaxBonusUnitsInEntity(int[] memoriaBonusAvatarIds) =>
        EntityRepository.Get<PlayerUnitEntity>().SubUnits
            .Where(unit => memoriaBonusAvatarIds.Contains(unit.character.avatar_id))
            .GroupBy(unit => unit.character.unit_id)
            .Select(copies => copies.OrderBy(unit => unit.SubUnitAvatar?.Index).Last());

    public bool IsBonusAvatar(int avatarId) => ValidMemoriaBonusAvatarIds.Contains(avatarId);

    /// <summary>The player owns units that would give more than the deck does.</summary>
    public bool IsBadge(Deck deck)
    {
        var owned = MaxBonusUnitsInEntity(ValidMemoriaBonusAvatarIds).Select(unit => unit.SubUnitAvatar).OfType<SubUnitAvatarData>();
        return CalculateBonusDropPercentage(deck.SelectMaxRarityAvatarsForUnit()) < CalculateBonusDropPercentage(owned);
    }

    /// <summary>For the item that the event's first effect names.</summary>
    public float CalculateBonusDropPercentage(IEnumerable<SubUnitAvatarData> avatars)
    {
        if (gainEffects.FirstOrDefault()?.EventGainBonus is not { } target)
            return 0;
        return 100 * gainEffects.BonusMemoriaSkillEffects(avatars)
            .MemoriaBonusRateSum(MemoriaEffectType.event_gain_bonus, target.ItemType, target.ItemId, presentBonusRate: 0, rateLimit);
    }

    SubUnitAvatarData[] FindBonusAvatars(int[] runningScheduleIds)
    {
        var skillIds = raidType.MemoriaBonusSkills(raidId).Select(skill => skill.Id).ToHashSet();
        return
        [
            .. MasterDataManager.Current.AvatarBonus
                .Where(bonus => runningScheduleIds.Contains(bonus.ScheduleId) && skillIds.Contains(bonus.MemoriaSkillId))
                .Select(bonus => MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(bonus.SubUnitAvatarId))
                .OfType<SubUnitAvatarData>(),
        ];
    }
}
