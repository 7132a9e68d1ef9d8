/*
 * Builds a button for each wallet row of the master data and closes with the type that was picked.
 * A tap stores the answer and closes the dialog, and the dialog's closing in turn closes the view.
 */
namespace Korvane.Town.Wallet;

/// <summary>Lets the player pick one of the wallet apps.</summary>
public sealed class TownWalletConnectSelectLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    [Prototype] public CommonPushButton defaultButton = null!;

    /// <summary>
    /// Stays null until a wallet is picked, so that a dialog closed in another way returns no
    /// answer and not some default type.
    /// </summary>
    PopWalletConnectSelectProperties? answer;

    protected override void InitializeOnce()
    {
        var buttons = new ComponentPool(defaultButton);
        foreach (var wallet in MasterDataManager.Current.WalletClientUrlScheme)
        {
            var button = buttons.Get<CommonPushButton>();
            button.LabelText = wallet.Name;
            button.OnClickUp.AddListener(() =>
            {
                answer = new() { SelectWallet = wallet.WalletClientType };
                dialog.Close();
            });
        }
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open();
    }
}
