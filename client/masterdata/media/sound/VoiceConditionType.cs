/*
 * Selects how VoiceConditionData.Holds reads a condition's parameters.
 */
namespace MasterData;

public enum VoiceConditionType
{
    DateTime = 1,
    MatchCharacterRank = 2,
    MatchBattleSkillVoice = 3,
}
