/*
 * Shows whose fragments were gained and how many while a timeline plays. Unit entrance is paused
 * before the timeline starts and allowed again once it stops.
 */
using Korvane.Common;
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>Shows the fragments that a choice has brought. Whoever they are enough for enters afterwards.</summary>
public sealed class TownBreedDivisionEffectLayer : ViewLayer<TownBreedDivisionProperties>
{
    public Timeline timeline = null!;
    public CommonPushButton closeButton = null!;
    public AvatarThumbnail thumbnail = null!;
    public Text nameText = null!;
    public PerformerFigure figure = null!;

    protected override void OnLayerAppearOnce()
    {
        // An id without an avatar leaves the thumbnail, name and figure unset, but the close
        // button and the timeline still work, so entrance is not held back.
        if (UnitAvatar.GetSubUnitAvatarForFragment(Properties.BaseSubUnitId) is { } avatar)
        {
            thumbnail.Setup(new AvatarThumbnailModel(avatar, isFragment: true));
            nameText.Format(avatar.Name, Properties.FragmentQuantity);
            figure.Setup(avatar.WearableSubUnitId);
        }
        closeButton.OnClickUp.AddListener(() => CloseView());
        this.PauseUnitEntrance();
        timeline.Stopped.AddListener(() => this.AllowUnitEntrance());
        timeline.Play();
    }
}
