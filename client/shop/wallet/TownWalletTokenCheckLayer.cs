/*
 * Shows the player's balance of two currencies, split into free and paid. The layer reads the bank
 * once, while it is set up, and gives each TokenBalance its two amounts to write out. A change of
 * the bank while the dialog is open is therefore not shown.
 */
namespace Korvane.Town.Wallet;

/// <summary>How much of the two currencies is paid, and how much free.</summary>
public sealed class TownWalletTokenCheckLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public TokenBalance oshi = null!;
    public TokenBalance hime = null!;

    protected override void InitializeOnce()
    {
        var bank = EntityRepository.Get<PlayerEntity>().Bank;
        oshi.Setup(ItemType.oshi, bank.FreeOnlyOshi, bank.paid_oshi);
        hime.Setup(ItemType.hime, bank.FreeOnlyHime, bank.paid_hime);
        this.OpenUntilClosed(dialog);
    }
}

public sealed class TokenBalance : Component
{
    public CommonItemIcon icon = null!;
    public Text nameText = null!;
    public Text totalText = null!;
    public Text freeText = null!;
    public Text paidText = null!;

    public void Setup(ItemType currency, long free, long paid)
    {
        icon.Setup(currency, 0);
        nameText.Set(currency.ToName(0));
        // The sum is formed here, so free must not include the paid part: 300 free and 200 paid
        // are shown as 500.
        totalText.Set(free + paid);
        freeText.Set(free);
        paidText.Set(paid);
    }
}
