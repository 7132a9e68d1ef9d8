/*
 * Checks which line a character says at home: it must fit the hour and not repeat that speaker's
 * last one, unless nothing else fits. The speakers' previous lines are remembered separately. The
 * last test compares two other occasions with the real home lines that have hours.
 */
namespace Korvane.Tests;

public sealed class HomeVoiceTests : EngineTest
{
    const int Neri = 101, Bram = 102;

    [Fact]
    public void NobodyRepeatsThemselvesWhoeverSpeaksInBetween()
    {
        GameData.Use(("VoiceHome", "CueName;StartTime;EndTime\nday;05:00;16:59\nnight;17:00;04:59\nhome_1\nhome_2"));
        StoppedClock.At("2024-06-01 12:00");
        Dictionary<int, string> last = [];
        HashSet<string> heard = [];
        for (var visit = 0; visit < 200; visit++)
        {
            // Bram speaks on every third visit, so Neri's lines are often interrupted. A memory of
            // only the latest line overall would let her repeat herself.
            var speaker = visit % 3 == 0 ? Bram : Neri;
            var line = Greet(speaker, isLogin: visit % 5 == 0);
            // On a speaker's first visit there is no last line; the lookup gives null, which no
            // line equals.
            Assert.NotEqual(last.GetValueOrDefault(speaker), line);
            heard.Add(last[speaker] = line);
        }
        // The lines without hours fit at any time, while night must never be heard at noon.
        Assert.Equal(["day", "home_1", "home_2"], heard.Order());
    }

    [Fact]
    public void TheOnlyLineThatFitsIsSaidAgain()
    {
        GameData.Use(("VoiceHome", "CueName;StartTime;EndTime\nday;05:00;16:59\nnight;17:00;04:59"));
        StoppedClock.At("2024-06-01 12:00");
        Assert.Equal(["day", "day"], [Greet(Neri), Greet(Neri)]);
        // The night window runs from 17:00 across midnight to 04:59, so 20:00 lies inside it
        // although its end is the smaller number.
        StoppedClock.At("2024-06-01 20:00");
        Assert.Equal("night", Greet(Neri));
    }

    [Fact]
    public void WhoeverJoinsOrReportsGreetsByTheSameHoursAsAtHome()
    {
        var home = GameData.UseReal().VoiceHome.Where(line => line.TimeExists).ToList();
        for (var hour = 0; hour < 24; hour++)
        {
            // Half past each hour stays clear of the edges of windows that begin or end on the
            // hour.
            StoppedClock.At($"2024-06-01 {hour:00}:30");
            var greeting = home.Where(line => line.IsWithinTime).Select(line => line.GetCueName()).ToArray();
            Assert.Equal(greeting, VoicePlayType.OpenUnitAvatarEffect.GetVoiceCueNames(Neri));
            Assert.Equal(greeting, VoicePlayType.ResumeResult.GetVoiceCueNames(Neri));
        }
    }

    static string Greet(int speaker, bool isLogin = false) =>
        MasterDataManager.Current.VoiceHome.ChooseLine(speaker, isLogin)!.GetCueName();
}
