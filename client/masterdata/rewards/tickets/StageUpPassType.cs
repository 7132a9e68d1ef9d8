/*
 * Names the kinds of pass, each with its own notice text in ToNoticeMessage.
 */
namespace MasterData;

public enum StageUpPassType
{
    stage_up = 1,
    monthly = 2,
    weekly = 3,
}
