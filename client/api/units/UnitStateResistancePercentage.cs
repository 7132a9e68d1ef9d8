/*
 * Finds a unit's resistance to a battle state in the record's separate fields. A caller may start
 * from a state id, which master data turns into a resistance type, or from the type itself, which
 * the switch turns into a field. Both ways end in Missing when there is no match.
 */
using Resistance = MasterData.BattleUnitStateResistanceParameterType;

namespace Korvane.Network.Apis;

public partial class UnitStateResistancePercentage
{
    /// <summary>
    /// A new resistance type needs its own arm here as well as a field; until then it falls to the
    /// last arm, which logs and gives 0.
    /// </summary>
    public float GetValue(Resistance type) => type switch
    {
        Resistance.attack_down => attack_down,
        Resistance.defense_down => defense_down,
        Resistance.physical_defense_down => physical_defense_down,
        Resistance.spiritual_defense_down => spiritual_defense_down,
        Resistance.accuracy_down => accuracy_down,
        Resistance.evasion_down => evasion_down,
        Resistance.fall_down => fall_down,
        Resistance.noise => noise,
        Resistance.discouragement => discouragement,
        Resistance.weakness => weakness,
        Resistance.anxiety => anxiety,
        Resistance.envy => envy,
        Resistance.hunger => hunger,
        Resistance.obsession => obsession,
        Resistance.confusion => confusion,
        Resistance.critical_rate_down => critical_rate_down,
        Resistance.highly_poisonous => highly_poisonous,
        _ => Missing($"値取得の紐づけが出来ていない耐性種別です。{type}\n対象の耐性種別のUnitStateResistancePercentageがserverより得られているか確認してください"),
    };

    /// <summary>
    /// The first row with the state id decides: one whose type is noise returns the noise field. An
    /// id without a row gives 0.
    /// </summary>
    public float GetValue(int stateId) =>
        MasterDataManager.Current.BattleUnitStateResistanceParameter.FirstOrDefault(row => row.StateId == stateId) is { } row
            ? GetValue(row.ResistanceParameterType)
            : Missing($"xls:///battle_state/*battle_state_setting.xlsx#耐性パラメータにStateId[{stateId}]が存在しません!!");

    /// <summary>
    /// Returns a number so that it can stand as an expression in the switch and the conditional.
    /// The caller gets 0 and carries on, and the log is the one trace of the gap.
    /// </summary>
    static float Missing(string message)
    {
        Log.ErrorOnce(message);
        return 0;
    }
}
