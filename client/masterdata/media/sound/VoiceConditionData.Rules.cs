/*
 * Decides whether a voice setting may speak now. VoiceExtensions.Offer asks Holds before adding a
 * row's cues, and a condition type without a case of its own holds.
 */
namespace MasterData;

public sealed partial class VoiceConditionData
{
    const string Advice = "voice_setting.xlsxでデータを入力してください。";

    /// <param name="argument">The number that the moment brings: a rank, or a skill's voice condition value.</param>
    public bool Holds(int? argument) => VoiceConditionType switch
    {
        VoiceConditionType.DateTime =>
            TimeOfDay.IsNowBetween(Param1, Param2) ?? DataFault.Report<bool>($"{Param1}または{Param2}は有効な時刻のデータではありません。{Advice}"),
        VoiceConditionType.MatchCharacterRank => argument is null ? DataFault.Report<bool>("引数args：{0}がNullです。") : Matches(argument.Value),
        VoiceConditionType.MatchBattleSkillVoice => Matches(argument ?? 0),
        _ => true,
    };

    /// <summary>
    /// With Param1 "3", argument 3 matches and 4 does not; text that is no integer is reported as a
    /// data fault.
    /// </summary>
    bool Matches(int argument) =>
        int.TryParse(Param1, out var wanted) ? argument == wanted : DataFault.Report<bool>($"{Param1}は有効な数字のデータではありません。{Advice}");
}
