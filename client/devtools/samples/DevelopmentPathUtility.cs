/*
 * Puts a `_develop` folder behind a known folder name in an asset path, if the switch for that
 * kind of asset is on. The setters keep the switches in static fields, and the Replace methods
 * pick a folder and a switch and hand both to Redirect, which does the rewriting. Costumes, faces
 * and hair have switches for each avatar key, while motions, stages, accessories and sounds have
 * one set for the whole game. When the main loop resets, all switches go off again.
 */
namespace Pellox.Development.DevelopmentPath;

public enum Development3dPath
{
    Costume, CostumeMaterial, Face, FaceMaterial, Hair, Accessory, DanceMotion, IdleMotion,
    StageMain, StageSub, StageMainAnimation, StageSubAnimation, MotionShow,
}

public readonly record struct DevelopmentAvatar3dInfo(
    string AvatarKey, bool CanReplaceCostumePath, bool CanReplaceCostumeMaterialSettingPath, bool CanReplaceFacePath,
    bool CanReplaceFaceMaterialSettingPath, bool CanReplaceHairPath);

public readonly record struct DevelopmentAvatarAnimation3dInfo(bool CanReplaceMotionShowPath, bool CanReplaceDanceMotionPath);

public readonly record struct DevelopmentStage3dInfo(
    bool CanReplaceStageMainPath, bool CanReplaceStageSubPath, bool CanReplaceStageMainAnimationPath, bool CanReplaceStageSubAnimationPath);

/// <summary>Turns paths of released assets into those of assets that are still being made, for the kinds that are switched on.</summary>
public static class DevelopmentPathUtility
{
    const int MaxDevelopment3dInfoCount = 10;
    const string Units = "DlcAssets/Units";
    const string Resources = "Assets/App/DevelopmentResources/Resources/";

    /// <summary>
    /// Keeps the order in which keys were first added, so index 0 is the oldest. Writing to a key
    /// that is present changes its value but not its place.
    /// </summary>
    static readonly OrderedDictionary<string, DevelopmentAvatar3dInfo> Avatars = [];
    static DevelopmentAvatarAnimation3dInfo motions;
    static DevelopmentStage3dInfo stages;
    static bool hasAccessories;
    static bool hasSounds;

    /// <summary>
    /// A static constructor runs once, so the handler is attached once. The default of each struct
    /// has all its flags false, which turns that kind off.
    /// </summary>
    static DevelopmentPathUtility() => MainLoop.Resetting += () =>
    {
        Avatars.Clear();
        (motions, stages, hasAccessories, hasSounds) = (default, default, false, false);
    };

    /// <summary>When the list is full, the oldest makes room.</summary>
    public static void AddDevelopment3dInfo(DevelopmentAvatar3dInfo info)
    {
        // A null key would make the dictionary throw, so an entry without a key is dropped here.
        if (string.IsNullOrEmpty(info.AvatarKey))
            return;
        if (Avatars.Count >= MaxDevelopment3dInfoCount)
            Avatars.RemoveAt(0);
        Avatars[info.AvatarKey] = info;
    }

    public static void SetDevelopmentAnimation3dInfo(DevelopmentAvatarAnimation3dInfo info) => motions = info;

    public static void SetDevelopmentStage3dInfo(DevelopmentStage3dInfo info) => stages = info;

    public static void SetDevelopmentAccessoryFlag(bool isAccessoryDevelopment) => hasAccessories = isAccessoryDevelopment;

    public static void SetDevelopmentSoundFlag(bool isSoundDevelopment) => hasSounds = isSoundDevelopment;

    /// <summary>
    /// An avatar that was not added yields the default struct, so its path comes back unchanged.
    /// With the costume switch on, "DlcAssets/Units/a/b" becomes "DlcAssets/Units/_develop/a/b".
    /// Kinds that do not belong to an avatar are never redirected by this overload.
    /// </summary>
    public static string Replace(Development3dPath pathType, string avatarKey, string targetPath)
    {
        var avatar = Avatars.GetValueOrDefault(avatarKey);
        return Redirect(targetPath, Units, pathType switch
        {
            Development3dPath.Costume => avatar.CanReplaceCostumePath,
            Development3dPath.CostumeMaterial => avatar.CanReplaceCostumeMaterialSettingPath,
            Development3dPath.Face => avatar.CanReplaceFacePath,
            Development3dPath.FaceMaterial => avatar.CanReplaceFaceMaterialSettingPath,
            Development3dPath.Hair => avatar.CanReplaceHairPath,
            _ => false,
        });
    }

    /// <summary>
    /// Dance motions alone also get the Resources folder in front: "DlcAssets/Animations/x" becomes
    /// "Assets/App/DevelopmentResources/Resources/DlcAssets/Animations/_develop/x". Kinds not
    /// listed, such as Hair or IdleMotion, return the path as it came.
    /// </summary>
    public static string Replace(Development3dPath pathType, string path) => pathType switch
    {
        Development3dPath.DanceMotion => Redirect(path, "DlcAssets/Animations", motions.CanReplaceDanceMotionPath, Resources),
        Development3dPath.MotionShow => Redirect(path, "DlcAssets/AnimatorControllers", motions.CanReplaceMotionShowPath),
        Development3dPath.StageMain => Redirect(path, "DlcScenes/Stages", stages.CanReplaceStageMainPath),
        Development3dPath.StageSub => Redirect(path, "DlcAssets/Stages", stages.CanReplaceStageSubPath),
        Development3dPath.StageMainAnimation => Redirect(path, "DlcAssets/StageMainAnimations", stages.CanReplaceStageMainAnimationPath),
        Development3dPath.StageSubAnimation => Redirect(path, "DlcAssets/StageSubAnimations", stages.CanReplaceStageSubAnimationPath),
        _ => path,
    };

    public static string ReplaceAccessoryPath(string targetPath) => Redirect(targetPath, Units, hasAccessories);

    /// <summary>
    /// Backslashes would hide the folder from the search, so they are turned first, but only with
    /// the switch on; otherwise the path keeps its own delimiters.
    /// </summary>
    public static string ReplaceBgmPath(string path) => hasSounds ? Redirect(ReplaceDelimiter(path), "Sounds/BGM", true) : path;

    /// <summary>
    /// Idle motions have no switch: each path with this folder in it is redirected.
    /// </summary>
    public static string ReplaceIdleMotionPath(string path) => Redirect(ReplaceDelimiter(path), "DlcAssets/IdleAnimations", true);

    public static string ReplaceDelimiter(string targetPath) => targetPath.Replace('\\', '/');

    /// <summary>
    /// Replaces each exact, case-sensitive match, and returns a path without the folder as it is.
    /// The result still contains the folder name, so a path must pass through only once; a second
    /// pass would add another `_develop`.
    /// </summary>
    static string Redirect(string path, string folder, bool isOn, string below = "") =>
        isOn ? path.Replace(folder, $"{below}{folder}/_develop", StringComparison.Ordinal) : path;
}
