/*
 * Checks rules that hold across the API catalogue by reflecting over its types instead of naming
 * them one by one. RequestOf, JsonOf and Filled build the inputs: a bare request for a response
 * type, and JSON bodies with members null or holding one empty element. The tests feed these
 * through RecordJson, run the finishing steps and property getters, and then look at what was
 * thrown or logged. Game data, the signed-in player, the logged errors and the TZ variable are
 * shared state, so each test that depends on one sets it first.
 */
using System.Reflection;
using System.Text;
using Korvane.Network.Apis.Pas;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class CatalogueTests : EngineTest
{
    /// <summary>
    /// Concrete types are found by namespace prefix and interface, so a new response under
    /// Korvane.Network.Apis is covered without being registered here. Types with no namespace fail
    /// the null-tolerant comparison and drop out.
    /// </summary>
    static readonly Type[] Responses = [.. typeof(HomeResponse).Assembly.GetTypes().Where(type => !type.IsAbstract
        && type.Namespace?.StartsWith("Korvane.Network.Apis", StringComparison.Ordinal) == true && type.IsAssignableTo(typeof(IResponse)))];

    /// <summary>
    /// The path is read from a request built out of an empty object, so two responses whose
    /// requests report the same path fail here.
    /// </summary>
    [Fact]
    public void EveryEndpointHasARouteOfItsOwn() =>
        Assert.Distinct(Responses.Select(response => RequestOf(response).GetPath));

    /// <summary>
    /// The element case runs twice: with the real game data, and with settings alone, where ids in
    /// the body find no rows to refer to.
    /// </summary>
    [Theory]
    [InlineData("absent", true)]
    [InlineData("null", true)]
    [InlineData("one empty element", true)]
    [InlineData("one empty element", false)]
    public void NoAnswerMakesItsFinishingStepThrow(string members, bool hasGameData)
    {
        _ = hasGameData ? GameData.UseReal() : UseSettingsAlone();
        Assert.All(Responses, type =>
        {
            // Signing in is repeated for each type, because finishing steps run against the
            // signed-in state and an earlier response may have changed it.
            Fixture.SignIn();
            var body = members switch
            {
                "absent" => "{}",
                "null" => JsonOf(type, _ => "null"),
                _ => Filled(type, depth: 4),
            };
            var response = RecordJson.Wire.Read(type, Encoding.UTF8.GetBytes(body));
            // The request is attached before the finishing step runs, since that step may read it.
            // Reflection is needed because the type is known only at run time.
            type.GetMethod(nameof(HomeResponse.SetRequest))!.Invoke(response, [RequestOf(type)]);
            // A delegate is called instead of MethodInfo.Invoke, so a failure surfaces as the
            // exception itself and not inside a TargetInvocationException.
            type.GetMethod(nameof(HomeResponse.OnFinishResponse))!.CreateDelegate<Action>(response)();
        });
        // Logged errors are tolerated as long as they carry no exception. This catches a finishing
        // step whose exception was caught and logged instead of thrown.
        Assert.All(TakeErrors(), error => Assert.Null(error.Exception));
    }

    [Fact]
    public void NoDerivedValueThrowsOverAMissingRow()
    {
        UseSettingsAlone();
        Fixture.SignIn();
        // The namespace must match exactly here, unlike the prefix used for Responses. A public
        // parameterless constructor and at least one public field are required, so that there is
        // something to fill.
        var records = typeof(HomeResponse).Assembly.GetTypes().Where(type => !type.IsAbstract
            && type.IsVisible && type.Namespace == typeof(HomeResponse).Namespace
            && type.GetConstructor([]) is not null && type.GetFields().Length > 0);

        Assert.All(records.Where(type => !type.IsAssignableTo(typeof(IRequest))), type =>
        {
            var record = RecordJson.Wire.Read(type, Encoding.UTF8.GetBytes(Filled(type, depth: 2)));
            // DoNotWrapExceptions lets the getter's own exception reach the report.
            Assert.All(type.GetProperties(), property => property.GetValue(record, BindingFlags.DoNotWrapExceptions, null, null, null));
        });
        // Errors logged by the getters are taken and dropped, as this test fails on thrown
        // exceptions alone.
        TakeErrors();
    }

    /// <summary>
    /// The expected text is compared character for character, so it fixes field order as well as
    /// defaults: unset strings become "", lists [] and numbers 0. Enums travel as numbers and the
    /// profile flag as text, so profile_display_max_stage with true gives type 110 and value
    /// "True".
    /// </summary>
    public static TheoryData<IRequest, string> Bodies => new()
    {
        { new HomeRequest(), "{}" },
        { new PlayerSignupRequest { name = "Ann" }, """{"adjust_id":"","language":0,"name":"Ann"}""" },
        {
            new DeckEditRequest(),
            """{"update_deck":{"deck_link_player_sub_unit_ids":[],"deck_number":0,"name":"","player_deck_units":[]}}"""
        },
        {
            new PlayerProfileUpdateRequest { update_params = [new(ProfileUpdateType.profile_display_max_stage, true)] },
            """{"current_item_info":[],"update_params":[{"type":110,"value":"True"}]}"""
        },
        {
            new GuildGiftSendRequest { target_guild_members = [new() { id = 7, player_id = "Z1" }] },
            """{"target_guild_members":[{"id":7,"name":"","player_id":"Z1","profile_icon_frame_id":"""
                + """0,"profile_icon_id":0,"rank":0,"role":0,"world_id":0}]}"""
        },
        { new IdpwConnectRequest(), """{"device_id":"","secret_key":"","connect_info":{"user_id":"","user_secret":""}}""" },
        { new CreditCardPurchaseStartRequest(), """{"product_id":"","on_success_callback":"","on_failure_callback":"","language":""}""" },
    };

    /// <summary>
    /// The rows hold request objects, so they are enumerated when the test runs and not during
    /// discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Bodies), DisableDiscoveryEnumeration = true)]
    public void ABodyListsEveryFieldInWireOrder(IRequest request, string body) =>
        Assert.Equal(body, Encoding.UTF8.GetString(request.GetPayload()));

    /// <summary>
    /// The two zones lie on either side of UTC+9: in May Auckland is at +12 and Los Angeles at -7.
    /// A conversion through local time would therefore shift the result in opposite directions.
    /// </summary>
    [Theory]
    [InlineData("Pacific/Auckland")]
    [InlineData("America/Los_Angeles")]
    public void DatesAreTheSameOnEveryDevice(string deviceZone)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There the zone can only be changed for the whole machine.");
        var ownZone = System.Environment.GetEnvironmentVariable("TZ");
        UseZone(deviceZone);
        try
        {
            // All three texts name one moment: midnight UTC, 09:00 at +09:00, and 17:00 the day
            // before at -07:00. The middle one has no offset and must be read as +09:00, whatever
            // the device's zone.
            string[] texts = ["2024-05-01T00:00:00Z", "2024-05-01 09:00:00", "2024-04-30T17:00:00-07:00"];
            Assert.All(texts, text =>
            {
                Assert.Equal("2024-05-01T09:00:00+09:00", new WorldWorld { last_loggedin_at = text }.LastLoginAt.ToISOString());
                Assert.Equal("2024-05-01T09:00:00+09:00", new UnitCharacter { inserted_at = text }.InsertedAt.ToISOString());
                Assert.Equal(new DateTime(2024, 5, 1, 9, 0, 0), new AnnouncementAnnouncement { updated_at = text }.UpdatedAt);
            });
            // Text that is no date gives the default value instead of throwing, and a present
            // without any dates does not count as expired.
            Assert.Equal(default, new WorldWorld { last_loggedin_at = "soon" }.LastLoginAt);
            Assert.False(new PresentPresent().IsExpired);
        }
        finally
        {
            // The zone belongs to the whole process, so it is put back even when an assertion
            // fails. A null here removes the variable again.
            UseZone(ownZone);
        }
    }

    // The common settings are the one table that must be whole.
    static MasterDataManager UseSettingsAlone() =>
        GameData.Use(("CommonSetting", $"SettingType\n{string.Join('\n', Enum.GetNames<CommonSettingType>())}"));

    static void UseZone(string? zone)
    {
        // .NET caches the local zone, so a changed TZ has no effect until the cached data is
        // cleared.
        System.Environment.SetEnvironmentVariable("TZ", zone);
        TimeZoneInfo.ClearCachedData();
    }

    static IRequest RequestOf(Type response)
    {
        // The response's Request property declares the matching request type, which is how a
        // request is found from a response alone.
        var type = response.GetProperty(nameof(HomeResponse.Request))!.PropertyType;
        return (IRequest)RecordJson.Inert.Read(type, "{}"u8);
    }

    static string JsonOf(Type record, Func<Type, string> valueOf)
    {
        // Public instance fields are the members on the wire, and valueOf supplies the raw JSON
        // for each field's type.
        var fields = record.GetFields(BindingFlags.Public | BindingFlags.Instance);
        return "{" + string.Join(',', fields.Select(field => $"\"{field.Name}\":{valueOf(field.FieldType)}")) + "}";
    }

    /// <summary>
    /// Depth falls only on entering an array, so int[][] at depth 1 becomes [null] and int[]
    /// becomes [0]. Nested records cost no depth, so a record may contain itself only through an
    /// array or the recursion would not end. Strings, booleans and exhausted arrays become null.
    /// </summary>
    static string Filled(Type type, int depth) => type switch
    {
        { IsArray: true } when depth > 0 => $"[{Filled(type.GetElementType()!, depth - 1)}]",
        { IsArray: false, IsClass: true } when type != typeof(string) => JsonOf(type, field => Filled(field, depth)),
        _ => type == typeof(int) || type == typeof(long) ? "0" : "null",
    };
}
