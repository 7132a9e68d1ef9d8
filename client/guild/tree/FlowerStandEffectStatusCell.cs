/*
 * Shows one unlock effect as an icon and a sentence, both chosen by the effect's type. TextOf is
 * public and static, so that FlowerStandLevelUpDetail can join the same sentences into one text
 * without any cells.
 */
using static MasterData.FlowerStandUnlockEffectType;

namespace Korvane.Town.FlowerStand;

public sealed class FlowerStandEffectStatusCell : InfiniteGridCell
{
    public Icon icon = null!;
    public Text parameterText = null!;

    /// <summary>
    /// The Galley's opening is tested before any type, since its model is told apart by the flag
    /// alone; further down, a type's arm could catch it first. A type without an arm gives an empty
    /// text.
    /// </summary>
    public static string TextOf(UnlockEffectStatusCellModel model) => model.UnlockEffectType switch
    {
        _ when model.IsBackstageRelease => LocalizationText.Get("FlowerStandEffectStatusCell-05"),
        unlock_flower_stand => LocalizationText.Format("FlowerStandEffectStatusCell-02", model.FlowerStandName),
        backstage_add_slot_count or guild_exp =>
            LocalizationText.Format("FlowerStandEffectStatusCell-01", model.UnlockEffectType.ToName(), model.DisplayValue),
        backstage_parameter_up_percentage =>
            LocalizationText.Format("FlowerStandEffectStatusCell-06", model.UnlockEffectType.ToName(), model.DisplayValue),
        guild_member_add_passive_skill => model.PassiveSkillText,
        guild_login_bonus => LocalizationText.Format("FlowerStandEffectStatusCell-03", model.ItemName, model.ItemQuantity),
        _ => "",
    };

    public void Setup(UnlockEffectStatusCellModel model)
    {
        icon.Picture = BuiltIn.Load<Sprite>($"Built-in/Icons/{IconOf(model)}");
        parameterText.Value = TextOf(model);
    }

    /// <summary>
    /// Passive skills have no arm here and get the sparkle.
    /// </summary>
    static string IconOf(UnlockEffectStatusCellModel model) => model.UnlockEffectType switch
    {
        _ when model.IsBackstageRelease => "door",
        unlock_flower_stand => "tree",
        backstage_add_slot_count => "seat",
        backstage_parameter_up_percentage => "soup",
        guild_exp => "guild",
        guild_login_bonus => "calendar",
        _ => "sparkle",
    };
}
