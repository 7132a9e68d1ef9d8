/*
 * Resolves a level's skill and characteristics; the id list is split, parsed and looked up on
 * first read, then kept.
 */
namespace MasterData;

public sealed partial class BattleSkillLevelData
{
    public BattleSkillData? BattleSkill => field ??= Tables.BattleSkill.FirstOrDefaultWithErrorLog(BattleSkillId);

    public bool HasCharacteristics => SkillCharacteristics != "";

    /// <summary>
    /// OfType drops nulls: with "3,x,5", x is reported, and if that yields null, rows 3 and 5
    /// remain in that order.
    /// </summary>
    public SkillCharacteristicData[] Characteristics =>
        field ??= HasCharacteristics
            ? [.. SkillCharacteristics.Split(',').Select(FindCharacteristic).OfType<SkillCharacteristicData>()]
            : [];

    public int[] SkillCharacteristicsIds => field ??= [.. Characteristics.Select(characteristic => characteristic.Id)];

    /// <summary>
    /// Not cached, unlike the ids: each read asks the rows for their names again.
    /// </summary>
    public string[] LocalizedCharacteritics => [.. Characteristics.Select(characteristic => characteristic.Name)];

    SkillCharacteristicData? FindCharacteristic(string piece) => int.TryParse(piece, out var id)
        ? Tables.SkillCharacteristic.FirstOrDefaultWithErrorLog(id)
        : DataFault.Report<SkillCharacteristicData>($"{TableName} id:{Id}のカラムskill_characteristicsのParseに失敗しました。");
}
