using System.Text.RegularExpressions;

namespace Korvane.Engine;

/// <summary>Hides credentials in text that is about to be logged, recorded or reported.</summary>
public static class Secrets
{
    const string Names = @"\w*(?:token|secret|secret_key|password)|device_id|serial|serial_code|signed_data|signature|receipt_data";

    static readonly Regex JsonMember = new($@"(""(?:{Names})""\s*:\s*"")(?:[^""\\]|\\.)*", RegexOptions.IgnoreCase);
    // Also within a link that is itself the value of a query.
    static readonly Regex QueryValue = new($@"((?:\b|%26|%3F)(?:{Names})(?:=|%3D))[^&\s]+", RegexOptions.IgnoreCase);
    static readonly Regex Authorization = new(@"(\bAuthorization""?\s*[:=]\s*""?)[^\r\n""]+", RegexOptions.IgnoreCase);

    public static string Mask(string text) =>
        Authorization.Replace(QueryValue.Replace(JsonMember.Replace(text, "$1***"), "$1***"), "$1***");
}
