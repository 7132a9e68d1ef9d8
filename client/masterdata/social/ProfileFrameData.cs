/*
 * Holds a profile frame: its texts, price, start time, picture and the character it may be limited
 * to.
 */
namespace MasterData;

public sealed partial class ProfileFrameData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player_profile/*player_profile_frame.xlsx#プロフィールフレーム";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int Price { get; } = row.Int();
    /// <summary>
    /// Used by GetResourceId when IsRelationCharacter is false; otherwise the picture comes from
    /// the relation rows for the character.
    /// </summary>
    public string ResourceId { get; } = row.String();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsRelationCharacter { get; } = row.Bool();
    /// <summary>
    /// Read with Words and resolved through Translate, not by a text key as Name and Description
    /// are.
    /// </summary>
    public string MessageWhenSelected { get => Tables.Translate(field); } = row.Words();
    public DateTimeOffset StartAt { get; } = row.Date();

    /// <summary>0 = any character.</summary>
    public int CharacterId { get; } = row.Int();

    public bool IsDefault { get; } = row.Bool();
    public bool IsFront { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
