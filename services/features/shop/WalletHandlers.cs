/*
 * Keeps a wallet address for each player, hands out random tokens and builds a small HTML page in
 * one of two languages. Record checks the form of an address first, then that it is not taken, and
 * only then stores it on the player.
 */
using System.Net;
using System.Security.Cryptography;
using Pellox.Outside;

namespace Korvane.Services;

/// <summary>The address of the player's wallet. No chain is asked about it.</summary>
static class WalletHandlers
{
    public const string PagesRoute = "/pass/api/wallet/pages";

    const int AddressDigits = 40;

    public static WalletAddressGetResponse Get(WalletAddressGetRequest request, Call call) => new() { address = call.Player.WalletAddress };

    public static WalletAddressRecordResponse Record(WalletAddressRecordRequest request, Call call)
    {
        // Lowered before the checks and the storing, so that two spellings of one address compare
        // as equal.
        var address = request.address.ToLowerInvariant();
        // Exactly 42 characters pass: 0x and 40 hexadecimal digits.
        if (address is not ['0', 'x', .. { Length: AddressDigits } digits] || !digits.All(char.IsAsciiHexDigit))
            throw Refusal.Impossible("That is no wallet address.");
        // The player's own entry is skipped, so recording the same address again is allowed.
        if (address == DesktopWallets.BorrowedAddress
            || call.Game.Players.Exists(other => other.AccountId != call.AccountId && other.WalletAddress == address))
            throw new Refusal("Korvane.Blockchain.ConnectedWalletAddressAlreadyExistsError");

        // Must be read before the assignment replaces the old address.
        var isFirst = call.Player.WalletAddress is "";
        call.Player.WalletAddress = address;
        return new() { is_create = isFirst };
    }

    /// <summary>
    /// Each call gives 32 new hexadecimal characters.
    /// </summary>
    public static WalletOnetimeTokenCreateResponse CreateToken(WalletOnetimeTokenCreateRequest request, Call call) =>
        new() { onetime_token = RandomNumberGenerator.GetHexString(32) };

    /// <summary>What a browser finds in place of the wallet's pages.</summary>
    public static Reply Page(bool isEnglish)
    {
        var words = new Words(
            "These pages are a stand-in. No chain is contacted, and a wallet is linked in the game itself.",
            "このページは代役です。チェーンには接続しません。ウォレットの接続は、ゲームの中でおこないます。");
        // Encoded because the text goes straight into the markup below.
        var text = WebUtility.HtmlEncode(isEnglish ? words.English : words.Japanese);
        return new(200, "text/html; charset=utf-8",
            System.Text.Encoding.UTF8.GetBytes($"<!doctype html><title>Korvane</title><p>{text}</p>"));
    }
}

public sealed partial class Player
{
    public string WalletAddress { get; set; } = "";
}
