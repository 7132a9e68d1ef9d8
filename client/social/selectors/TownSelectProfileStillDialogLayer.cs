namespace Korvane.Town.Profile;

/// <summary>Chooses who stands on the card, and its border.</summary>
public sealed class TownSelectProfileStillDialogLayer : ViewLayer<BaseChangeProfileProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ProfileUnitStillTab unitStillTab = null!;
    public ProfileFrameTab frameTab = null!;

    public enum TabType { AvatarLarge, Frame }

    ChangeDifferenceProfile Edits => Properties.ChangeDifferenceProfile!;
    SubUnitData? ChosenUnit => unitStillTab.SelectModel?.SubUnit;

    protected override void OnLayerAppearOnce()
    {
        unitStillTab.Initialize(Edits.ProfileSubUnitId);
        frameTab.Initialize(Edits.FrameId);
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            if (isOpen && (TabType)index == TabType.Frame)
                frameTab.Refresh(ChosenUnit);
            else if (isOpen)
                unitStillTab.Refresh();
        });
        dialog.OnAnswer(ButtonType.Normal1, () =>
            this.ConfirmBorder(frameTab.SelectModel, frameTab.Models, ChosenUnit?.CharacterId ?? 0, Keep));
        this.OpenUntilClosed(dialog);
    }

    void Keep(int? frameId)
    {
        (Edits.FrameId, Edits.ProfileSubUnitId) = (frameId ?? Edits.FrameId, ChosenUnit?.Id ?? Edits.ProfileSubUnitId);
        dialog.Close();
    }
}
