namespace MasterData;

public static class MemoriaSkillEffectExtensions
{
    /// <summary>Those of the effects that the avatars' running bonuses give, once for each bonus.</summary>
    public static IEnumerable<MemoriaSkillEffectData> BonusMemoriaSkillEffects(
        this MemoriaSkillEffectData[] memoriaBonusSkillEffects, IEnumerable<SubUnitAvatarData> bonusMaxDeckAvatars)
    {
        var tables = MasterDataManager.Current;
        return bonusMaxDeckAvatars
            .SelectMany(avatar => tables.AvatarBonus.Where(bonus => bonus.SubUnitAvatarId == avatar.Id))
            .Where(bonus => tables.AvatarBonusSchedule.FirstOrDefaultWithErrorLog(bonus.ScheduleId) is { IsOutOfDate: false })
            .Select(bonus => tables.MemoriaSkillEffect.FirstWith(effect => effect.MemoriaSkillId, bonus.MemoriaSkillId))
            .OfType<MemoriaSkillEffectData>()
            .Where(effect => memoriaBonusSkillEffects.Contains(effect));
    }

    /// <summary>Parameter bonuses add up. Bonuses on the gain of an item multiply, up to the limit.</summary>
    public static float MemoriaBonusRateSum(
        this IEnumerable<MemoriaSkillEffectData> skillEffects, MemoriaEffectType effectType, ItemType targetItemType, int targetItemId,
        float presentBonusRate, float dropBonusMaxRate)
    {
        var effects = skillEffects.Where(effect => effect.EffectType == effectType);
        if (effectType == MemoriaEffectType.parameter_up)
            return effects.Aggregate(0f, (sum, effect) => sum + effect.ParameterUp!.Value);
        if (effectType != MemoriaEffectType.event_gain_bonus)
            return DataFault.Report<float>($"未対応のMemoriaEffectType:{effectType}です");

        var product = effects
            .Select(effect => effect.EventGainBonus!)
            .Where(bonus => bonus.ItemType == targetItemType && bonus.ItemId == targetItemId)
            .Aggregate(1f, (factor, bonus) => factor * (1 + bonus.Value));
        if (presentBonusRate > 0)
            product *= 1 + presentBonusRate;
        // The decimal keeps seven digits, which drops the noise of the product.
        return Math.Min((float)((decimal)product - 1), dropBonusMaxRate);
    }
}
