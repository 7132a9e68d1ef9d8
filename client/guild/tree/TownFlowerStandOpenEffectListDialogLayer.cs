namespace Korvane.Town.FlowerStand;

/// <summary>All that the trees have brought: for every performer, and for the guild.</summary>
public sealed class TownFlowerStandOpenEffectListDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public FlowerStandEffectList statusList = null!;
    public FlowerStandEffectList guildList = null!;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        var knacks = UnlockEffects.Reached(FlowerStandUnlockEffectType.guild_member_add_passive_skill).ToList();
        statusList.Setup(knacks);
        guildList.Setup(UnlockEffects.Reached().Except(knacks));
    }
}
