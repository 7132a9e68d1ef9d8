/*
 * Start and the two setters only fill a dictionary of session values; Track writes that dictionary
 * out with every event. A value therefore appears only in lines tracked after it was set, and
 * setting a key again replaces it.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Pellox.Outside;

/// <summary>Writes each event as one line of JSON.</summary>
public sealed class AttributionFile : IAttributionService
{
    /// <summary>
    /// ProductId becomes product_id and null properties are left out, but dictionary keys are
    /// written as given.
    /// </summary>
    static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    readonly Dictionary<string, string> session = [];

    public static string FilePath => Path.Combine(StandIn.Folder, "attribution.jsonl");

    public string AdvertisingId => StandIn.Identifier("desktop_advertising_id");

    public void Start(string appToken) => session["app_token"] = appToken;

    public void SetPushToken(string token) => session["push_token"] = token;

    public void SetSessionParameter(string key, string value) => session[key] = value;

    public void Track(AttributionEvent happened)
    {
        var line = JsonSerializer.Serialize(new { At = ServerDateTime.Now, Event = happened, Session = session }, Format);
        StandIn.Write(FilePath, path => File.AppendAllLines(path, [Secrets.Mask(line)]));
    }
}
