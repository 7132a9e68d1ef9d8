/*
 * Works out the free and total balances on each read: paid 5, free 3 and common 2 give 5 free and
 * 10 in total.
 */
namespace Korvane.Network.Apis;

public partial class Bank
{
    public int FreeOnlyOshi => free_oshi + common_oshi;
    public int FreeOnlyHime => free_hime + common_hime;
    public int TotalOshi => paid_oshi + FreeOnlyOshi;
    public int TotalHime => paid_hime + FreeOnlyHime;
}
