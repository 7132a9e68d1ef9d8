/*
 * Names the kinds of gain that a produce campaign can raise.
 */
namespace MasterData;

public enum ProduceCampaignType
{
    exp = 1,
    money = 2,
    bulk_battle_reward = 3,
    bulk_battle_ticket = 4,
    remake = 5,
}
