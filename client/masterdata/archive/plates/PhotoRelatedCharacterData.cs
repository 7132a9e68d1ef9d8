/*
 * Reads one pair of photo and character. PhotoData.Character searches these rows by PhotoId to get
 * from a photo to its character.
 */
namespace MasterData;

/// <summary>Links a photo to a character.</summary>
public sealed partial class PhotoRelatedCharacterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///photo/*photo.xlsx#関連キャラクター";

    public int Id { get; } = row.Int();
    public int PhotoId { get; } = row.Int();
    public int CharacterId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
