/*
 * Turns link skill level ids into their master rows and sums two stage bonuses, experience and
 * money, from the effects of those rows. All the work happens in the constructor; afterwards the
 * sums are only read. Ids without a row, and levels without a skill effect, add nothing.
 */
namespace Korvane.Network.Models;

/// <summary>The link skills that bear on the stage loop, and the bonuses they add up to.</summary>
public sealed class EffectiveLinkSkillModel
{
    const string EffectTable = "xls:///memoria/*memoria_skill.xlsx#メモリアスキル効果";

    public EffectiveLinkSkillModel(int[] linkSkillLevelIds)
    {
        var table = MasterDataManager.Current.LinkSkillLevel;
        LinkSkillLevels = [.. linkSkillLevelIds.Select(id => table.FirstOrDefaultWithErrorLog(id)).OfType<LinkSkillLevelData>()];
        foreach (var effect in LinkSkillLevels.Select(level => level.MemoriaSkill?.SkillEffect).OfType<MemoriaSkillEffectData>())
        {
            // TryParse also accepts any number as text, even one that no member has, so IsDefined
            // must check it too. Other defined types are passed over without a log.
            if (!Enum.TryParse(effect.Param1, out MemoriaStageGainRateUpType type) || !Enum.IsDefined(type))
                Log.ErrorOnce($"{EffectTable}のId[{effect.Id}]:Param1[{effect.Param1}]はMemoriaStageGainRateUpTypeに対応してません");
            else if (type == MemoriaStageGainRateUpType.exp_up_rate)
                ExpBonusPercentage += ToPercentage(effect);
            else if (type == MemoriaStageGainRateUpType.money_up_rate)
                MoneyBonusPercentage += ToPercentage(effect);
        }
    }

    public LinkSkillLevelData[] LinkSkillLevels { get; }
    public float ExpBonusPercentage { get; }
    public float MoneyBonusPercentage { get; }

    /// <summary>
    /// A rate of 0.15 becomes 15, and two such effects add up to 30 instead of compounding.
    /// </summary>
    static float ToPercentage(MemoriaSkillEffectData effect) => effect.Param2.TryParseToFloat(out var rate)
        ? rate * 100
        : DataFault.Report<float>($"{EffectTable}のId[{effect.Id}]:Param2[{effect.Param2}]が不正な数値です");
}
