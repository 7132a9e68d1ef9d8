/*
 * Takes clients' requests to the festival and brings its news back to them. Hear checks and
 * decodes a published frame, Answer applies a fault if one is set for it, and Serve has a
 * FestivalDesk answer within Play, which runs the transaction and then tells the notices. Advance
 * enters the same path by the clock, for requests held back and for lines whose DueAt has come.
 * Play sets DueAt anew each time, and DateTimeOffset.MaxValue means that the line waits for a
 * request of its own.
 */
using System.Buffers;
using Google.Protobuf;
using MQTTnet.Protocol;
using MQTTnet.Server;
using Thandry.Services.Realtime;

namespace Korvane.Services;

// Requests, faults, and what the clock brings.
public sealed partial class RealtimeServer
{
    /// <summary>For faults, a request's route is this and the name of its section type.</summary>
    public const string Route = "/realtime/";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);
    static readonly byte[] Garbage = [0xFF, 0xFF, 0xFF];

    // Keeps the notices of one transaction together, and in the order of the transactions.
    readonly Lock telling = new();

    void Hear(InterceptingPublishEventArgs published)
    {
        // Keeps the broker from delivering the message to subscribers; it is used up here, and
        // answers go out as messages of their own.
        published.ProcessPublish = false;
        var (topic, frame) = (published.ApplicationMessage.Topic, published.ApplicationMessage.Payload.ToArray());
        if (LineOf(published.ClientId) is not { } line || !line.MaySpeak(topic))
            published.Response.ReasonCode = MqttPubAckReasonCode.NotAuthorized;
        else if (RealtimeMessage.FromFrame(topic, frame) is not { } request)
            Log.Warning($"The broker cannot read a frame of {frame.Length} bytes on {topic}.");
        else
            published.CloseConnection = !Answer(line, request);
    }

    /// <summary>False drops the line.</summary>
    bool Answer(Line line, RealtimeMessage request)
    {
        var section = (GvgSectionType)request.SectionType;
        var fault = services.Faults.Take(Route + section);
        switch (fault?.Kind)
        {
            case FaultKind.Refused:
                return false;
            case FaultKind.NotFound:
                return true;
            case FaultKind.Slow:
                // Advance later hands this to Serve and not to Answer, so a delayed request does
                // not draw a second fault.
                line.Late.Enqueue((services.Clock.Now + fault.Delay, request));
                return true;
            case FaultKind.Maintenance:
                line.Tell(Notice.Kick(GvgKickType.maintenance));
                return true;
            case FaultKind.ErrorCode or FaultKind.ServerError or FaultKind.ExpiredSession:
                // Only what follows the last dot counts. TryParse also accepts bare numbers, hence
                // the check that the value is defined.
                var isKnown = Enum.TryParse<GvgErrorCodeType>(fault.Code.Split('.')[^1], out var code) && Enum.IsDefined(code);
                line.Tell(FestivalRefusal.ToNotice(isKnown ? code : GvgErrorCodeType.unauthorized, section));
                return true;
        }
        // A fault of another kind still lets the request take effect; only the notices that come
        // of it are spoiled.
        Serve(line, request, isSpoiled: fault is not null);
        return true;
    }

    void Serve(Line line, RealtimeMessage request, bool isSpoiled = false) =>
        Play(line, (festival, evening) => new FestivalDesk(festival, evening, line.Admission).Answer(request), isSpoiled);

    // The festival does not run ahead of what its audience has taken in.
    void Advance()
    {
        if (!HasAudience)
            return;
        foreach (var line in lines.Values)
        {
            // Only the head of the queue is looked at, which keeps requests in order: one due in 5
            // seconds waits behind one due in 10.
            while (line.Late.TryPeek(out var late) && late.At <= services.Clock.Now && line.Late.TryDequeue(out late))
                Serve(line, late.Request);
            if (line.DueAt <= services.Clock.Now)
                Play(line, (_, _) => { });
        }
        // Goes on after Patience even if a client has not acknowledged, so a silent one cannot
        // hold up the rest for longer.
        SpinWait.SpinUntil(() => !lines.Values.Any(line => line.IsBehind), Patience);
    }

    void Play(Line line, Action<Festival, Evening> act, bool isSpoiled = false)
    {
        lock (telling)
        {
            // Festival adds to this very list, so it may be cleared but not replaced while more
            // news is to come. Kick does replace it, which drops whatever was gathered before.
            List<Notice> news = [];
            var admission = line.Admission;
            var isDone = services.Game.Transact(admission.AccountId, admission.WorldId, ledger =>
            {
                var festival = new Festival(ledger.Player, ledger.Now, news);
                festival.CatchUp();
                // An admission is good for the game day of its issue. CatchUp has run by now, but
                // the request itself is not carried out.
                if (admission.IssuedAt.GameDate != ledger.Now.GameDate || festival.Attend(admission.GroupId) is not { } evening)
                {
                    Kick(GvgKickType.day_changed);
                    return;
                }

                // Those who only watch make room while the guilds line up for the shows.
                var (hours, isGuest) = (festival.Hours, admission.GuildId == 0);
                if (isGuest && hours.IsLastLineUp(ledger.Now))
                {
                    Kick(GvgKickType.scaling);
                    return;
                }

                // The first answer tells how things stand, whatever led there.
                if (line.DueAt == DateTimeOffset.MaxValue)
                    news.Clear();
                act(festival, evening);
                // Wakes a guest's line when the doors close, so that the check above is made then.
                // If they close at 20:00 and the evening is next due at 20:30, the line is due at
                // 20:00; if at 19:50, that stands.
                var mustLeaveFirst = isGuest && ledger.Now < hours.DoorsClose && hours.DoorsClose < evening.DueAt;
                line.DueAt = mustLeaveFirst ? hours.DoorsClose : evening.DueAt;
            });
            if (!isDone)
            {
                // The next request then counts as a first one again, and Advance leaves the line
                // alone until it comes.
                line.DueAt = DateTimeOffset.MaxValue;
                news = [FestivalRefusal.ToNotice(GvgErrorCodeType.unauthorized, 0)];
            }
            foreach (var notice in news)
            {
                // An answer is for whoever asked. Where the teams stand, all of the player's clients must know.
                var isAnswer = notice is { Topic: null, Section: not GvgSectionType.update_player_units };
                // Without a topic, each hearer gets the notice on its own player topic; with one,
                // Tell skips the lines that have not subscribed to it.
                foreach (var hearer in isAnswer ? [line] : LinesOf(admission.PlayerId))
                    hearer.Tell(notice.Topic, notice.Section, isSpoiled ? Garbage : notice.Message.ToByteArray());
            }

            void Kick(GvgKickType reason) => (news, line.DueAt) = ([Notice.Kick(reason)], DateTimeOffset.MaxValue);
        }
    }
}
