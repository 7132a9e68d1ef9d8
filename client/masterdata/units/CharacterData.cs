/*
 * Three kinds of text column occur here: TextKey values are resolved by Tables.ObjectText, Words
 * values by Tables.Translate, and String values are returned as stored. Reader call and getter
 * must therefore be changed together.
 */
namespace MasterData;

/// <summary>One character.</summary>
public sealed partial class CharacterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#キャラクターマスタ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Phonetic { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// A default date stands for no birthdate; see HasBirthdate.
    /// </summary>
    public DateTimeOffset Birthdate { get; } = row.Date();
    public string Illustrator { get => Tables.ObjectText(field); } = row.TextKey();
    public string Cv { get => Tables.ObjectText(field); } = row.TextKey();
    public string BloodType { get => Tables.ObjectText(field); } = row.TextKey();
    public string ConstellationType { get => Tables.ObjectText(field); } = row.TextKey();
    public string Origin { get => Tables.ObjectText(field); } = row.TextKey();
    public string Height { get => Tables.Translate(field); } = row.Words();
    public string Weight { get; } = row.String();
    public string Bwh { get; } = row.String();
    /// <summary>
    /// IsOpenArchive compares this with the server time.
    /// </summary>
    public DateTimeOffset OpenArchiveAt { get; } = row.Date();
    public string Likes { get => Tables.ObjectText(field); } = row.TextKey();
    public string Hobbies { get => Tables.ObjectText(field); } = row.TextKey();
    public string Details { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// A value other than none also governs the character's units and overrules their own limit;
    /// see SubUnitData.IsEnabledRegion.
    /// </summary>
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();
    public bool IsArchiveNote { get; } = row.Bool();
    /// <summary>
    /// Hides the character from the download display only; IsValidArchiveRegion does not look at
    /// it.
    /// </summary>
    public bool IsExcludeFromDownloadDisplay { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
