/*
 * Names the currencies that can pay for a pass; ToItemType turns them into item types.
 */
namespace MasterData;

public enum StageUpPassPaymentType
{
    hime = 4,
    oshi = 5,
    paid_hime = 6,
}
