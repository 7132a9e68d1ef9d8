/*
 * Gives the picture of a profile frame for one character.
 */
namespace MasterData;

public sealed partial class ProfileFrameResourceRelationCharacterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player_profile/*player_profile_frame.xlsx#キャラクターに紐づくフレームリソース";

    public int Id { get; } = row.Int();
    /// <summary>
    /// With CharacterId this picks the picture; GetResourceId takes the first match.
    /// </summary>
    public int ProfileFrameId { get; } = row.Int();
    public int CharacterId { get; } = row.Int();
    public string ResourceId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
