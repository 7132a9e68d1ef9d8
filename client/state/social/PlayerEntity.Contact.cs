/*
 * Builds the support chat address from static state, so no signed-in instance is needed. The
 * form's pairs are joined with "&" and then escaped as a whole, which makes them one value at the
 * end of ContactUrl; the deletion question follows unescaped as a parameter of its own.
 */
namespace Korvane.Network.Entities;

public sealed partial class PlayerEntity
{
    /// <summary>The address of the support chat, with its form filled in.</summary>
    public static string GetPlayerContactInfo(bool isDeletePlayerTo)
    {
        // Handles empty text only; a null world name has become "Unknown" before it gets here.
        static string OrDash(string text) => text is "" ? "-" : text;

        var device = Device.Current;
        var form = string.Join(
            '&',
            $"tf_7880247613583={OrDash(WorldSettings.CurrentWorldWithPlayerName?.Replace("_", "") ?? "Unknown")}",
            $"tf_7880224797839={OrDash(PlayerShortId)}",
            $"tf_7880216304271={OrDash(PlayerId)}",
            $"tf_7880269411471={WorldSettings.CurrentWorldId}",
            $"tf_7802013809551={device.Model},{device.OperatingSystem},{device.Processor},{device.GraphicsModel},{device.MemoryMegabytes}",
            $"tf_7880230356751={device.AppVersion},{LaunchInformation.IndexRevision}");
        var question = isDeletePlayerTo ? $"&q={Uri.EscapeDataString(LocalizationText.Get("ContactChat-Start-DeletePlayer"))}" : "";
        return Environment.ContactUrl + Uri.EscapeDataString(form) + question;
    }
}
