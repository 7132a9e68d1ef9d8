/*
 * Shows sample audition widgets for one chosen performer. A cell's click arrives as a
 * `ClickPickUpInformationAvatarCellMessage`, whereupon `Choose` sets up the cells and the larger
 * widgets again; `OnCreated` makes the first choice itself.
 */
using Korvane.Town.Gacha;
using Korvane.Town.Gacha.Messages;
using Korvane.Town.Gacha.Result;
using Korvane.Town.Gacha.Top;

namespace Pellox.Development;

/// <summary>The widgets of the auditions that no screen uses so far.</summary>
public sealed class GalleryAuditions : Component
{
    const int FirstUnitId = 101;

    public List<GachaPickUpInformationAvatarCell> cells = [];
    public GachaMovieBackgroundEffect nameplate = null!;
    public GachaPickupProvideRarity frames = null!;
    public CollectComplete complete = null!;

    protected override void OnCreated()
    {
        TownBroker.Current.Subscribe<ClickPickUpInformationAvatarCellMessage>(message => Choose(message.AvatarId)).AddTo(this);
        Choose(FirstUnitId);
    }

    void Choose(int unitId)
    {
        var chosen = new PickUpAvatarModel(unitId);
        // An id without an avatar leaves the widgets as they were.
        if (chosen.SubUnitAvatar is not { } avatar)
            return;
        // The cells stand for consecutive ids, 101, 102, 103 and so on, and the one that matches
        // `unitId` is marked.
        foreach (var (index, cell) in cells.Index())
            cell.Setup(new(FirstUnitId + index), FirstUnitId + index == unitId);
        nameplate.Setup(ResourcePaths.Format(PathType.CharacterName, unitId), avatar);
        frames.Setup(avatar.Rarity);
        complete.Setup(chosen);
    }
}
