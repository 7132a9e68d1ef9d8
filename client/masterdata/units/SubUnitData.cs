/*
 * Holds one unit as the table gives it. Several columns pack id lists into strings, which the
 * other half of the class parses and resolves. The initializers must stay together in this one
 * declaration, since C# defines no initializer order across the parts of a partial class.
 */
namespace MasterData;

public sealed partial class SubUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#サブユニット";

    public int Id { get; } = row.Int();
    public int CharacterId { get; } = row.Int();
    public UnitType UnitType { get; } = row.Enum<UnitType>();
    public UnitElementType ElementType { get; } = row.Enum<UnitElementType>();

    /// <summary>Comma list of UnitTagData ids.</summary>
    public string TagIds { get; } = row.String();

    /// <summary>
    /// Empty means that the unit has no skeleton; see HasSkeleton.
    /// </summary>
    public string SkeletonId { get; } = row.String();
    public string SkinId { get; } = row.String();

    /// <summary>Comma list of BreakSupportPlatformType values on which break mode is offered.</summary>
    public string BreakSupportPlatforms { get; } = row.String();

    public WeaponType WeaponType { get; } = row.Enum<WeaponType>();
    /// <summary>
    /// GetLessonData combines this with breakthrough and points to find the lesson row.
    /// </summary>
    public int LessonGroupId { get; } = row.Int();
    public int ResourceGroupId { get; } = row.Int();
    /// <summary>
    /// A list of BattleSkillLearningGroupId values, parsed by ActiveSkillLearningGroupIds1.
    /// </summary>
    public string BattleSkillLearningGroupIds1 { get; } = row.String();
    public string BattleSkillLearningGroupIds2 { get; } = row.String();

    /// <summary>Comma list of the GroupNumber values of PassiveSkillLotGroupData rows, the pool of lottery passive skills.</summary>
    public string PassiveSkillLotGroupNumbers { get; } = row.String();

    /// <summary>
    /// Names the single group of the fixed skill, unlike the list above, which feeds the lottery.
    /// </summary>
    public int PassiveSkillGroupId { get; } = row.Int();
    public int PriorBreakthroughItemId { get; } = row.Int();
    public int PriorTargetBreakthroughItemId { get; } = row.Int();
    /// <summary>
    /// Empty when the unit has no text of its own; the same holds for Cv and Details.
    /// </summary>
    public string Illustrator { get => Tables.ObjectText(field); } = row.TextKey();
    public string Cv { get => Tables.ObjectText(field); } = row.TextKey();
    public string Details { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsAwaken { get; } = row.Bool();
    public bool IsLiteAwaken { get; } = row.Bool();
    /// <summary>
    /// Takes effect only when the character is missing or has no limit itself.
    /// </summary>
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
