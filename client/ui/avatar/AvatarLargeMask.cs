/*
 * Shows one unit at a time in one of two loaders: the usual portrait, which may carry a face
 * overlay, or the damaged look. The favourite and deck entry points reduce to a list of unit ids,
 * from which SetupRandomInSubUnits picks one and hands it to Setup or SetupBreakMode. A face needs
 * a second step: its position comes from an asset that loads asynchronously, so the portrait may
 * appear before it, and a counter discards answers that have been overtaken.
 */
using Korvane.UI;

namespace Pellox.Common;

/// <summary>A unit's large portrait, with a happy or sad face laid over it, or in its damaged look.</summary>
public sealed class AvatarLargeMask : Component
{
    public UITextureLoader textureLoader = null!;
    public UITextureLoader? faceTextureLoader;
    public UITextureLoader? breakTextureLoader;

    /// <summary>The sides of portrait and face as they were painted, in which the face's offset is given.</summary>
    public float portraitSize = 800;

    public float faceSize = 360;

    /// <summary>
    /// What the last caller wanted, which may differ from CurrentFaceType while the position loads
    /// or if the unit has no such face. Setup compares with this one, so repeating a call doesn't
    /// load the face again.
    /// </summary>
    FaceType askedFace;
    /// <summary>
    /// Goes up with each face request; a callback that holds an older number does nothing.
    /// </summary>
    int latestFaceRequest;

    public enum FaceType { Normal, Happy, Sad }

    public FaceType CurrentFaceType
    {
        get;
        set
        {
            field = value;
            faceTextureLoader?.Node.SetActive(value != FaceType.Normal);
        }
    }

    public bool IsLoadingAvatarImage => textureLoader.HasLoading;
    public bool IsBreak => breakTextureLoader is { Node.ActiveInHierarchy: true };

    /// <param name="skinId">A skin has no other faces.</param>
    /// <param name="callbackWithError">Not called for the portrait that is shown already.</param>
    public void Setup(
        int subUnitId, bool isResumeReload = true, FaceType faceType = FaceType.Normal, string? skinId = null,
        Action<bool>? callbackWithError = null)
    {
        breakTextureLoader?.Node.SetActive(false);
        textureLoader.Node.SetActive(true);
        var path = PathOf(PathType.AvatarLarge, PathType.AvatarLargeSkin, subUnitId, skinId);
        var face = string.IsNullOrEmpty(skinId) ? faceType : FaceType.Normal;
        var isNew = !textureLoader.Holds(path);
        // A new portrait needs its face set up even if the type is the same, because the position
        // depends on the unit.
        if (isNew || face != askedFace)
            SetupFace(subUnitId, isResumeReload, face);
        if (isNew)
            textureLoader.LoadAssetBundle(path, isResumeReload, isFadeAnimation: true, callbackWithError);
    }

    public void SetupBreakMode(int subUnitId, bool isResumeReload = true, string? skinId = null)
    {
        textureLoader.Node.SetActive(false);
        breakTextureLoader?.Node.SetActive(true);
        breakTextureLoader?.Show(PathOf(PathType.AvatarLargeBreak, PathType.AvatarLargeBreakSkin, subUnitId, skinId), isResumeReload);
    }

    /// <summary>
    /// A unit missing from the game data counts as having no damaged look.
    /// </summary>
    public bool IsEnabledBreakMode(int subUnitId) =>
        MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId)?.IsEnabledBreakMode() ?? false;

    public void SetupFavorite(FaceType faceType = FaceType.Normal, bool isBreakMode = false)
    {
        var subUnitId = EntityRepository.Get<PlayerEntity>().FavoriteSubUnitId;
        // Ids start at 1; for anything less the picture stays as it is.
        if (subUnitId < 1)
            Log.Error($"不正なSubUnitIdが指定されました: {subUnitId}");
        else
            SetupRandomInSubUnits([subUnitId], faceType, isBreakMode, out _);
    }

    public void SetupRandomInDeck(
        GameMode gameMode, FaceType faceType, bool isBreakMode, out int targetSubUnitId, bool isSkinEnable = false)
    {
        var units = EntityRepository.Get<DeckEntity>().GetDeck(gameMode)?.SubUnits ?? [];
        // Slots without a unit give null, which OfType drops. A missing deck gives an empty list
        // and so clears the picture.
        int[] ids = [.. units.Select(unit => unit.SubUnit?.Id).OfType<int>()];
        SetupRandomInSubUnits(ids, faceType, isBreakMode, out targetSubUnitId, isSkinEnable);
    }

    /// <summary>For a sad face in break mode, units with a damaged look come first. Without units it shows nobody and reports 0.</summary>
    public void SetupRandomInSubUnits(
        int[] subUnitIds, FaceType faceType, bool isBreakMode, out int targetSubUnitId, bool isSkinEnable = false)
    {
        var mayBreak = faceType == FaceType.Sad && isBreakMode && breakTextureLoader is not null;
        var breakable = mayBreak ? Array.FindAll(subUnitIds, IsEnabledBreakMode) : [];
        // If no unit has a damaged look, the choice falls back to all of them, with the sad face.
        var choice = breakable.Length > 0 ? breakable : subUnitIds;
        // Next excludes its upper bound, so the index fits the array; the length check keeps an
        // empty one from being indexed.
        targetSubUnitId = choice.Length > 0 ? choice[Random.Shared.Next(choice.Length)] : 0;
        if (breakable.Length > 0)
        {
            var skinId = isSkinEnable ? ComponentLocator.Get<AvatarSkinSettings>().ChosenSkinId(targetSubUnitId) : null;
            SetupBreakMode(targetSubUnitId, isResumeReload: false, skinId);
        }
        else if (choice.Length > 0)
            Setup(targetSubUnitId, isResumeReload: true, faceType);
        else
            ClearTexture();
    }

    public void ClearTexture()
    {
        // Besides hiding the face, this raises the request number, so a position still loading
        // can't bring a face back after the clearing.
        SetupFace(0, isResumeReload: false, FaceType.Normal);
        textureLoader.Clear();
        faceTextureLoader?.Clear();
    }

    void SetupFace(int subUnitId, bool isResumeReload, FaceType faceType)
    {
        // Counted even when no face is wanted, since a change to the normal face must also cancel
        // a pending one. The overlay stays hidden until its position is known.
        var request = ++latestFaceRequest;
        (askedFace, CurrentFaceType) = (faceType, FaceType.Normal);
        if (faceType == FaceType.Normal || faceTextureLoader is not { } loader)
            return;
        AssetBundleSpawner.LoadAsync<AvatarFaceDiffSetting>(ResourcePaths.Format(PathType.AvatarLargeFaceDiffSetting, subUnitId), setting =>
        {
            // By now another face may have been asked for, the component may be gone, or the asset
            // may not have loaded.
            if (request != latestFaceRequest || IsDestroyed || setting is null)
                return;
            var (type, offset) = faceType == FaceType.Happy
                ? (PathType.AvatarLargeFaceHappy, setting.GetHappy(subUnitId))
                : (PathType.AvatarLargeFaceSad, setting.GetSad(subUnitId));
            if (offset == Vector2.Zero)
                return;
            // Turns painted units into shares of the portrait, so the face fits at any displayed
            // size. With sides of 800 and 360, an offset of (80, 160) gives a middle of (0.6, 0.7)
            // and a half side of 0.225, so the anchors run from (0.375, 0.475) to (0.825, 0.925).
            var (middle, half) = (new Vector2(0.5f) + offset / portraitSize, new Vector2(faceSize / portraitSize / 2));
            (loader.Node.Rect.AnchorMin, loader.Node.Rect.AnchorMax) = (middle - half, middle + half);
            CurrentFaceType = faceType;
            loader.Show(type, subUnitId, isResumeReload);
        });
    }

    static string PathOf(PathType plain, PathType skinned, int subUnitId, string? skinId) =>
        string.IsNullOrEmpty(skinId) ? ResourcePaths.Format(plain, subUnitId) : ResourcePaths.Format(skinned, subUnitId, skinId);
}
