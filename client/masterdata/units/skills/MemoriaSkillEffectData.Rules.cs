/*
 * Gives typed readings of a memoria effect's text parameters, whose meaning depends on EffectType.
 * A reading first checks the type through Expect, which reports a mismatch under the reading's
 * name, and then parses its parameters with the small helpers.
 */
using System.Runtime.CompilerServices;

namespace MasterData;

public sealed partial class MemoriaSkillEffectData
{
    public int SetId => SetParameter(Param1);

    public int SetCount => SetParameter(Param2);

    /// <summary>
    /// A null isn't kept, so after a mismatch the next read checks and reports again.
    /// </summary>
    public MemoriaSkillEffectParameterUp? ParameterUp => field ??= Expect(MemoriaEffectType.parameter_up)
        ? new(MemberIn<UnitParameterType>(Param1), MemberIn<AddType>(Param2), AmountIn(Param3))
        : null;

    public MemoriaSkillEffectEventGainBonus? EventGainBonus => field ??= Expect(MemoriaEffectType.event_gain_bonus)
        ? new(MemberIn<ItemType>(Param1), NumberIn(Param2), MemberIn<AddType>(Param3), AmountIn(Param4))
        : null;

    /// <summary>
    /// Text that doesn't parse gives the enum's default, while digits parse even if no member has
    /// that number.
    /// </summary>
    static T MemberIn<T>(string parameter) where T : struct, Enum => Enum.TryParse<T>(parameter, out var member) ? member : default;

    static int NumberIn(string parameter) => int.TryParse(parameter, out var number) ? number : 0;

    static float AmountIn(string parameter) => parameter.TryParseToFloat(out var amount) ? amount : 0;

    int SetParameter(string parameter, [CallerMemberName] string reading = "")
    {
        // The name must be passed on, or the report would name SetParameter instead of SetId or
        // SetCount. The result is ignored, so the number is parsed even after a mismatch.
        Expect(MemoriaEffectType.set_count_correction, reading);
        return NumberIn(parameter);
    }

    bool Expect(MemoriaEffectType type, [CallerMemberName] string reading = "") =>
        EffectType == type || DataFault.Report<bool>($"{reading}はEffectType({EffectType})には非対応");
}
