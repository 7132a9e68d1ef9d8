namespace MasterData;

/// <summary>The condition that unlocks one rank of one character, for one weapon type.</summary>
public sealed partial class CharacterRankConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度解放条件";

    public int Id { get; } = row.Int();
    public int CharacterId { get; } = row.Int();

    /// <summary>Weapon type (WeaponType value), or 0 for the character's default weapon type.</summary>
    public int WeaponTypeId { get; } = row.Int();

    public int CharacterRankId { get; } = row.Int();
    public int MessageId { get; } = row.Int();
    public int Order { get; } = row.Int();
    public int RequiredStarLevel { get; } = row.Int();
    public int RequiredProduceClearCount { get; } = row.Int();
    public int RequiredRegularRaidClearCount { get; } = row.Int();
    public int RequiredTrainingCount { get; } = row.Int();
    public int RequiredBreedCount { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
