/*
 * Names the wallet apps; None is 1, so a default value of 0 is not None.
 */
namespace MasterData;

public enum WalletClientType
{
    None = 1,
    MetaMask = 2,
    TrustWallet = 3,
    OKX = 4,
    WalletFour = 5,
    WalletFive = 6,
}
