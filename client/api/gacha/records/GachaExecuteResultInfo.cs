/*
 * Splits a draw's outcome into its individual rewards and the shared bonus.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaExecuteResultInfo
{
    public GachaExecuteBonusInfo bonus_info = new();
    public GachaExecuteRewardInfo[] reward_info_list = [];
}
