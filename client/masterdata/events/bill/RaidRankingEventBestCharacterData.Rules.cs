/*
 * Resolves a character's name, ID and resource path from SubUnitId when it is set, else from the
 * row's own text.
 */
namespace MasterData;

public sealed partial class RaidRankingEventBestCharacterData
{
    public bool HasSubUnitId => SubUnitId != 0;

    /// <summary>
    /// An unknown sub unit is logged and gives an empty name, not the row's Name.
    /// </summary>
    public string DisplayName => HasSubUnitId ? Tables.SubUnit.FirstOrDefaultWithErrorLog(SubUnitId)?.Character?.Name ?? "" : Name;

    public int ToSubUnitId() =>
        HasSubUnitId ? SubUnitId
        : int.TryParse(ResourceId, out var id) ? id
        : DataFault.Report<int>($"[{nameof(RaidRankingEventBestCharacterData)}].ToSubUnitId ResourceId:{ResourceId}のParseに失敗しました。");

    public string GetResourcePathBy(PathType pathType) => ResourcePaths.Format(pathType, HasSubUnitId ? SubUnitId : ResourceId);
}
