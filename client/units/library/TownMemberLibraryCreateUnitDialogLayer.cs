/*
 * Shows what an invitation costs in stubs and decides whether it may go ahead. InitializeOnce
 * fills the dialog from the library entry in the properties, and OnLayerAppearOnce opens it. The
 * answer Normal1 leads to Create, which either says in a toast what stands in the way or replaces
 * this view with the entrance.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Member.LibraryDialog;

public sealed class TownMemberLibraryCreateUnitDialogProperties : Properties
{
    public MemberLibraryUnitModel? DialogModel
    {
        get => Get<MemberLibraryUnitModel>("KeyDialogModel");
        set => Set("KeyDialogModel", value);
    }
}

/// <summary>Asks whether to invite a performer for their stubs. Their entrance, which takes its place, sends the request.</summary>
public sealed class TownMemberLibraryCreateUnitDialogLayer : ViewLayer<TownMemberLibraryCreateUnitDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonUnitProfile unitProfile = null!;
    public AvatarThumbnail fragmentThumbnail = null!;
    public Text fragmentNameText = null!;
    public Text unitCountText = null!;
    public Text requiredFragmentNumText = null!;
    public Price hasFragmentNum = null!;

    /// <summary>
    /// DialogModel must be set before the layer is initialized, since InitializeOnce already reads
    /// it.
    /// </summary>
    MemberLibraryUnitModel Model => Properties.DialogModel!;
    /// <summary>
    /// Exactly the required number is enough. The stubs held were counted when the model was made,
    /// whereas IsTroupeFull asks the repository at each call.
    /// </summary>
    bool CanCreateUnit => Model.HasFragmentNum >= Model.RequiredFragmentNum;

    static bool IsTroupeFull => EntityRepository.Get<PlayerUnitEntity>().IsMaxUnitInventoryCount;

    protected override void InitializeOnce()
    {
        unitProfile.Setup(Model.AvatarData);
        fragmentThumbnail.Setup(new AvatarThumbnailModel(Model.AvatarData, isFragment: true));
        fragmentNameText.Value = ItemType.sub_unit_fragment.ToName(Model.AvatarData.WearableSubUnitId);
        requiredFragmentNumText.Set(Model.RequiredFragmentNum);
        unitCountText.Set(Model.OwnedCount);
        hasFragmentNum.SetPrice(Model.HasFragmentNum, "multiplied_by_format_separator");
        hasFragmentNum.SetPriceColor(isShortage: !CanCreateUnit);
        // The colour follows the same two conditions that Create tests again on the click, where
        // the player learns which of them failed.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, CanCreateUnit && !IsTroupeFull);
        dialog.OnAnswer(ButtonType.Normal1, Create);
    }

    protected override void OnLayerAppearOnce() => this.OpenUntilClosed(dialog);

    void Create()
    {
        // Shortage is tested first, so a player who lacks stubs and has a full troupe is told only
        // of the stubs.
        if (!CanCreateUnit)
            this.ShowLocalizedToast("TownMemberLibraryCreateUnitDialogLayer-04");
        else if (IsTroupeFull)
            this.ShowLocalizedToast("MaxQuantity");
        else
            ViewDirector.Replace("CommonOpenUnitAvatar",
                new OpenUnitAvatarProperties { SubUnitAvatars = [Model.AvatarData], IsUnitOnly = true });
    }
}
