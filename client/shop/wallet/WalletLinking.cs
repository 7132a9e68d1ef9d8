using Korvane.Common;

namespace Korvane.Town.Wallet;

public sealed class PopWalletConnectProperties : Properties
{
    public bool IsConnected { get => Get<bool>("KeyIsConnected"); set => Set("KeyIsConnected", value); }
}

public sealed class PopWalletConnectSelectProperties : Properties
{
    public WalletClientType SelectWallet { get => Get<WalletClientType>("KeySelectWallet"); set => Set("KeySelectWallet", value); }
}

/// <summary>The way to the connect screen, which leads past the date of birth.</summary>
static class WalletLinking
{
    public static void ConnectWallet(this ViewLayer layer)
    {
        if (EntityRepository.Get<PlayerEntity>().Player.is_registered_birthdate)
            ViewDirector.Current.Push(TownWalletConnectLayer.ViewName);
        else
            ViewDirector.Current.Push("CommonCheckAge", new CheckAgeProperties { ViewName = layer.View!.Name, IsFrontTop = true });
    }

    /// <summary>To be given every answer. Whether a wallet is linked, if this one tells.</summary>
    public static bool? HearOfWallet(this ViewLayer layer, Properties? answer)
    {
        if (answer is PopCheckAgeProperties { IsResisted: true })
            ViewDirector.Current.Push(TownWalletConnectLayer.ViewName);
        if (answer is PopWalletConnectProperties { IsConnected: true })
            layer.ShowLocalizedToast("TownWalletConnectCheck-ConnectCompleteMessage");
        return (answer as PopWalletConnectProperties)?.IsConnected;
    }
}
