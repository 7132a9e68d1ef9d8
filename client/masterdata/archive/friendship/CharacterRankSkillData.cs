namespace MasterData;

/// <summary>A skill given by one or two unlocked conditions.</summary>
public sealed partial class CharacterRankSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度解放スキル";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ConditionId { get; } = row.Int();

    /// <summary>Second condition, or 0 for none.</summary>
    public int ConditionId2 { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
