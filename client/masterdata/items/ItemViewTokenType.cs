/*
 * Numbers the token views; 10 to 23 must match ItemType because Look casts between them.
 */
namespace MasterData;

public enum ItemViewTokenType
{
    oshi_token = 1,
    hime_token = 2,
    oshi = 10,
    paid_oshi = 11,
    free_oshi = 12,
    common_oshi = 13,
    hime = 20,
    paid_hime = 21,
    free_hime = 22,
    common_hime = 23,
    pack_matic = 100,
    pack_hime = 200,
}
