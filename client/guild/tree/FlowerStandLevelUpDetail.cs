/*
 * Shows one tree that has just risen, with the effects of its new level alone.
 */
namespace Korvane.Town.FlowerStand;

public sealed class FlowerStandLevelUpDetail : Component
{
    public UITextureLoader picture = null!;
    public Text nameText = null!;
    public Text beforeText = null!;
    public Text afterText = null!;
    public Text effectsText = null!;

    public void Setup(FlowerStandEntity stand)
    {
        picture.Show(stand.ThumbnailPath);
        nameText.Value = stand.Name;
        // The entity already holds the new level, so a tree at 5 is shown as going from 4 to 5.
        beforeText.Set(stand.Level - 1);
        afterText.Set(stand.Level);
        var effects = UnlockEffects.Of(stand.flower_stand_id, stand.Level, stand.Level).ToLines();
        effectsText.Value = string.Join('\n', effects.Select(FlowerStandEffectStatusCell.TextOf));
    }
}
