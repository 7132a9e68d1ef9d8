/*
 * Tests single requests between client and services, from the enciphered answer to the session
 * behind it. Most tests build an order with Send, look at its result, status and error code, and
 * may reset the order and run it again with Finish. The constructor fetches no access token, so a
 * test that needs one calls RefreshSession itself. Faults are planted in the services to bring
 * about failures.
 */
using Korvane.Services;
using Korvane.Tour;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class RequestTests : ServicesTest
{
    public RequestTests() => Services.Content.Version = "7";

    [Fact]
    public void AnEncipheredAnswerArrivesAndSetsTheClock()
    {
        RestartServices("--shift-clock", "3.00:00");
        // The restart has replaced the services, and with them the version set by the constructor.
        Services.Content.Version = "7";
        RefreshSession();
        List<Type?> announced = [];
        Broker.Default.Subscribe<ResponseApiMessage>(message => announced.Add(message.ResponseType));
        var request = new EnvironmentRequest();

        var order = Send(request);

        Assert.Equal((WebApiResult.Success, "7"), (order.Result, order.Response!.dlc_ver));
        Assert.Same(request, order.Response.Request);
        Assert.Equal([typeof(EnvironmentResponse)], announced);
        // The client takes its time from the answer, so it runs three days ahead of the device
        // clock. The tolerance of 0.01 days is about 14 minutes.
        Assert.Equal(3, (ServerDateTime.Now - ServerDateTime.DeviceClock.GetUtcNow()).TotalDays, 0.01);
    }

    /// <summary>
    /// The clock only goes forward: from 18:00 it is 2.5 hours to 20:30, but 23 hours to 17:00,
    /// which is reached on the next day.
    /// </summary>
    [Theory]
    [InlineData("20:30", 2.5)]
    [InlineData("17:00", 23)]
    public void TheClockIsSetForwardToAnHourOfTheHarbour(string time, double hours) => Assert.Equal(
        hours, new ServicesOptions("", "") { Clock = new FrameClock(hour: 18) }.Take(["--clock", time]).ClockShift.TotalHours);

    /// <summary>
    /// The order is made for another device than the one the session belongs to, so the answer
    /// arrives but cannot be read.
    /// </summary>
    [Fact]
    public void AnAnswerOpensOnlyForItsOwnDevice()
    {
        RefreshSession();
        Assert.Equal(WebApiResult.ParseError, Finish(WebRoutine.Create(new EnvironmentRequest(), "another")).Result);
        Assert.NotEmpty(TakeErrors());
    }

    /// <summary>
    /// A status of 0 means that no HTTP answer came at all, while "broken" is an answer with status
    /// 200 that cannot be read. A fault that is none of the known words is returned as an error
    /// code with status 400.
    /// </summary>
    [Theory]
    [InlineData("500", WebApiResult.ServerError, 500, ErrorCodes.Internal)]
    [InlineData("maintenance", WebApiResult.Maintenance, 503, ErrorCodes.Maintenance)]
    [InlineData("expired", WebApiResult.ExpiredSessionError, 401, ErrorCodes.SessionExpired)]
    [InlineData("Korvane.Item.Error", WebApiResult.MustErrorHandle, 400, "Korvane.Item.Error")]
    [InlineData("refused", WebApiResult.ParseError, 0, null)]
    [InlineData("broken", WebApiResult.ParseError, 200, null)]
    public void AFaultGivesItsResultAndTheRetrySucceeds(string fault, WebApiResult result, int status, string? code)
    {
        RefreshSession();
        Services.Faults.Add($"/api/environment/={fault}:1");

        var order = Send(new EnvironmentRequest());
        Assert.Equal((result, status, code), (order.Result, order.StatusCode, order.ErrorResponse?.ErrorCode));
        Assert.Null(order.Response);
        Assert.Equal(fault == "broken", TakeErrors().Count > 0);

        // The fault was good for one request, so the same order succeeds now and must have lost
        // its old error.
        order.Reset();
        Assert.Equal(WebApiResult.Success, Finish(order).Result);
        Assert.Null(order.ErrorResponse);
    }

    [Fact]
    public void ARequestSentAgainIsCarriedOutOnce()
    {
        var order = Send(new RegisterRequest("key"));
        var first = order.Response!.device_id;
        // The chat goes on asking while a player looks at the dialog that offers a retry.
        RefreshSession();
        // Many other requests in between must not push the first answer out of the server's
        // memory.
        for (var looks = 0; looks < 100; looks++)
            Send(new EnvironmentRequest());
        // Reset keeps the request id, so the server repeats its first answer instead of
        // registering another device. Only after ResetRequestId does it count as a new request.
        order.Reset();
        Assert.Equal(first, Finish(order).Response!.device_id);

        order.Reset();
        order.ResetRequestId();
        Assert.NotEqual(first, Finish(order).Response!.device_id);
    }

    [Fact]
    public void TheServerChecksTokenHeadersAndContentVersion()
    {
        string? Refusal() => Send(new EnvironmentRequest()).ErrorResponse?.ErrorCode;

        Assert.Equal(ErrorCodes.SessionExpired, Refusal());
        RefreshSession();
        Assert.Null(Refusal());
        // A token is already expired when exactly its lifetime has passed.
        Services.Clock.Shift = DeviceRegistry.TokenLifetime;
        Assert.Equal(ErrorCodes.SessionExpired, Refusal());
        RefreshSession();
        NetworkSupervisor.SetCustomHeader(HeaderNames.DlcVersion, "6");
        Assert.Equal(ErrorCodes.OldContentVersion, Refusal());
        // This request is answered despite the old version in the header, so an outdated client
        // can learn the current one.
        Assert.Equal("7", Send(new EnvironmentDlcVersionRequest()).Response!.dlc_ver);
        // The version header still says "6", so this also shows that a missing header is reported
        // before an old version.
        NetworkSupervisor.SetCustomHeader(HeaderNames.DeviceOs, "");
        Assert.Equal(ErrorCodes.MissingHeader, Refusal());
    }

    [Fact]
    public void CallersShareOneSessionRunAndTheDeviceRegistersOnce()
    {
        List<bool> told = [];
        // Both calls come before a frame has run, so the second joins the run of the first. Each
        // callback is told, but the paths appear once.
        Session.Refresh(result => told.Add(result.IsSuccess));
        Session.Refresh(result => told.Add(result.IsSuccess));
        RunUntil(() => told.Count == 2);
        Assert.Equal([true, true], told);
        Assert.Equal(["/das/register", "/das/access_token"], Requests);

        RestartServices("--start-over");
        Assert.True(RefreshSession().IsSuccess);
        // The restart has emptied Requests, and the device id is kept by the test, so no second
        // registration is needed.
        Assert.Equal(["/das/access_token"], Requests);

        DeviceId = "unknown";
        Assert.Equal(new(false, ErrorCodes.UnknownDevice), RefreshSession());
    }

    [Fact]
    public void ABrokenAnswerLogsNoCredentials()
    {
        RefreshSession();
        // Without a count, unlike the faults above that end in ":1".
        Services.Faults.Add("/das/*=broken");
        Assert.False(RefreshSession().IsSuccess);

        var logged = string.Concat(TakeErrors());
        Assert.Contains("Payload Broken!", logged);
        // The token is the one from the first refresh, which the failed one has not removed.
        Assert.DoesNotContain(Session.AccessToken!, logged);
        Assert.DoesNotContain("access_token", logged);
        // The name must not show up as a dump of its bytes in hexadecimal either.
        Assert.DoesNotContain(BitConverter.ToString([.. "access_token"u8]), logged);
    }
}
