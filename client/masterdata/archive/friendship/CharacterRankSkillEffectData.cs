/*
 * Links a rank skill to a passive skill. CharacterRankSkillData.SkillEffect finds this row by
 * CharacterRankSkillId, not by Id.
 */
namespace MasterData;

/// <summary>The passive skill behind a rank skill.</summary>
public sealed partial class CharacterRankSkillEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度解放スキル効果";

    public int Id { get; } = row.Int();
    public int CharacterRankSkillId { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
