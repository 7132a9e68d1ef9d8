/*
 * Shows one performer in one of three modes and lets the picture be zoomed, turned and given other
 * faces. OnLayerAppearOnce looks the unit up, decides which modes exist or are locked, wires the
 * buttons and starts in AvatarWhole. SetViewMode is the single route between modes, and ShowFace
 * the single route between faces. The list of faces arrives later, through OnFacesKnown, and until
 * then holds only Normal.
 */
using Korvane.UI;
using static Pellox.Common.AvatarLargeMask;

namespace Korvane.Town.Archive;

public enum ViewerViewMode { AvatarWhole, Skeleton, BreakSkin }

/// <summary>One performer, only to be looked at: with each of their faces, moving, or as they look after a lost show.</summary>
public sealed class TownArchiveViewerLayer : ViewLayer<ArchiveViewerProperties>
{
    public ArchiveViewerZoom zoom = null!;
    public AvatarLargeMask avatarWhole = null!;
    public CommonUnitSkeleton unitSkeleton = null!;
    public Particles breakSkinEffect = null!;
    public CommonPushButton avatarWholeModeButton = null!;
    public CommonPushButton skeletonModeButton = null!;
    public CommonPushButton breakSkinModeButton = null!;
    public CommonPushButton changeFaceButton = null!;
    public CommonPushButton rotateButton = null!;
    public CommonPushButton closeButton = null!;
    public AvatarRarity unlockSkeletonModeRarity = AvatarRarity.sr;

    SubUnitData subUnit = null!;
    FaceType[] faces = [FaceType.Normal];

    public ViewerViewMode ViewMode { get; private set; }
    public FaceType Face { get; private set; }

    static PlayerUnitEntity Units => EntityRepository.Get<PlayerUnitEntity>();

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        // The close button is wired before this lookup, so the player can still leave when no unit
        // is found.
        if (MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(Properties.SubUnitId) is not { } unit)
            return;
        subUnit = unit;
        skeletonModeButton.Node.SetActive(unit.HasSkeleton);
        breakSkinModeButton.Node.SetActive(unit.IsEnabledBreakMode());
        // One avatar is enough to unlock the mode: it must have been opened at some time and reach
        // the required rarity. Rarity none is ruled out separately, whatever the threshold is set
        // to.
        skeletonModeButton.IsLocked = !unit.Avatars.Any(avatar =>
            avatar.Rarity != AvatarRarity.none && avatar.Rarity >= unlockSkeletonModeRarity && Units.IsEverOpenedSubUnitAvatar(avatar.Id));
        breakSkinModeButton.IsLocked = !Units.IsOpenedBreakSkin(unit.Id);

        rotateButton.OnClickUp.AddListener(zoom.Rotate);
        // Steps to the next face and wraps round: with three faces, index 2 leads to (2 + 1) % 3 =
        // 0. The array is read at the click, so the list that loads later is picked up.
        changeFaceButton.OnClickUp.AddListener(() => ShowFace(faces[(Array.IndexOf(faces, Face) + 1) % faces.Length]));
        avatarWholeModeButton.OnClickUp.AddListener(() => SetViewMode(ViewerViewMode.AvatarWhole));
        Offer(skeletonModeButton, ViewerViewMode.Skeleton, "viewer.moving.locked", LocalizationText.Get("unit_avatar_rarity_sr"));
        Offer(breakSkinModeButton, ViewerViewMode.BreakSkin, "viewer.worn.locked",
            CommonSettingType.unit_break_skin_breakthrough_count.ToValue());
        // A click on the picture gets a reaction only from the skeleton.
        zoom.multiGesture.OnClickUp.AddListener(() =>
        {
            if (ViewMode == ViewerViewMode.Skeleton)
                unitSkeleton.StartAppeal(isPlayVoice: true);
        });
        SetViewMode(ViewerViewMode.AvatarWhole);
        // Must come before the load, because OnFacesKnown is what enables the button again.
        changeFaceButton.IsInteractable = false;
        AssetBundleSpawner.LoadAsync<AvatarFaceDiffSetting>(ResourcePaths.Format(PathType.AvatarWholeFaceDiffSetting, unit.Id),
            OnFacesKnown);
    }

    protected override void OnLayerExit() => VoiceExtensions.Stop(-1);

    void Offer(CommonPushButton button, ViewerViewMode mode, string lockedKey, object condition) => button.OnClickUp.AddListener(() =>
    {
        if (button.IsLocked)
            this.ShowLocalizationFormatToast(lockedKey, condition);
        else
            SetViewMode(mode);
    });

    void OnFacesKnown(AvatarFaceDiffSetting? setting)
    {
        // The layer may be gone by the time loading ends. Without a setting, Normal stays the only
        // face and the button stays disabled.
        if (IsDestroyed || setting is null)
            return;
        // Happy and Sad count as present only when their setting for this unit is not the zero
        // vector; other faces are always kept. A unit with a zero Sad entry therefore skips Sad in
        // the cycle.
        faces = Array.FindAll(Enum.GetValues<FaceType>(), face => face switch
        {
            FaceType.Happy => setting.GetHappy(subUnit.Id) != Vector2.Zero,
            FaceType.Sad => setting.GetSad(subUnit.Id) != Vector2.Zero,
            _ => true,
        });
        changeFaceButton.IsInteractable = faces.Length > 1;
    }

    void SetViewMode(ViewerViewMode mode)
    {
        ViewMode = mode;
        // AvatarWhole and BreakSkin share this one picture and differ in how it is set up below,
        // so it is hidden only for the skeleton.
        avatarWhole.Node.SetActive(mode != ViewerViewMode.Skeleton);
        unitSkeleton.Node.SetActive(mode == ViewerViewMode.Skeleton);
        changeFaceButton.Node.SetActive(mode == ViewerViewMode.AvatarWhole);
        breakSkinEffect.Node.SetActive(mode == ViewerViewMode.BreakSkin);
        avatarWholeModeButton.SetStateOn(mode == ViewerViewMode.AvatarWhole, isIgnoreEvent: true);
        skeletonModeButton.SetStateOn(mode == ViewerViewMode.Skeleton, isIgnoreEvent: true);
        breakSkinModeButton.SetStateOn(mode == ViewerViewMode.BreakSkin, isIgnoreEvent: true);
        // Coming back to AvatarWhole starts from the Normal face again, which also replaces the
        // break-mode picture.
        if (mode == ViewerViewMode.Skeleton)
            unitSkeleton.Setup(subUnit);
        else if (mode == ViewerViewMode.BreakSkin)
            avatarWhole.SetupBreakMode(subUnit.Id);
        else
            ShowFace(FaceType.Normal);
        zoom.ResetView();
    }

    void ShowFace(FaceType face)
    {
        // Face is recorded in the same call that draws it, so the next click counts on from what
        // is on show.
        avatarWhole.Setup(subUnit.Id, faceType: Face = face);
        changeFaceButton.LabelText = LocalizationText.Get($"viewer.face.{face}");
    }
}
