/*
 * Finds the TutorialAdv row of a scene type and formats its file name into a scenario path, or
 * gives an empty string without a row.
 */
namespace MasterData;

public static class TutorialAdvTypeExtensions
{
    public static string ResourcePath(this TutorialAdvType type) =>
        MasterDataManager.Current.TutorialAdv.RequiredWith(row => row.AdvType, type) is { } scene
            ? ResourcePaths.Format(PathType.AdventureScenario, scene.FileName)
            : "";
}
