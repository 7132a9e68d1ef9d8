/*
 * Picks the aura bonus column that belongs to an equipment type, for ace and legend auras.
 */
namespace MasterData;

public static class EquipmentAceAuraEffectExtensions
{
    public static int ToValue(this EquipmentAceAuraEffectData effect, EquipmentType type) =>
        type.Choose(effect.WeaponAdditional, effect.ArmorAdditional, effect.RingAdditional);
}

public static class EquipmentLegendAuraEffectExtensions
{
    public static float ToValue(this EquipmentLegendAuraEffectData effect, EquipmentType type) =>
        type.Choose(effect.WeaponRate, effect.ArmorAdditionalRate, effect.RingAdditionalRate);

    /// <summary>
    /// The rate is stored as a fraction, so 0.25 becomes 25 for display.
    /// </summary>
    public static float ToValueInPercentage(this EquipmentLegendAuraEffectData effect, EquipmentType type) => effect.ToValue(type) * 100;
}
