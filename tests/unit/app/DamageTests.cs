/*
 * Plays on a temporary folder, ends the session, damages files there and starts a new session on
 * the same folder to see what the player gets. PlayOnce leaves a played folder behind and returns
 * the troupe's id, and Damage shortens, spoils or deletes a file. Sessions are disposed before
 * files are touched, so that no running game writes over the damage.
 */
using Korvane.Services;
using Korvane.Tour;
using Pellox.Town.Home;
using Thandry.Services.Assets;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>What a player finds after files were damaged or replaced between two starts.</summary>
public sealed class DamageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("korvane-test-").FullName;

    /// <summary>
    /// Read from the client's entities, so a player must be signed in.
    /// </summary>
    static string TroupeId => EntityRepository.Get<PlayerEntity>().Player.player_id;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <param name="length">None for a file that a virus scanner has taken away.</param>
    [Theory]
    [InlineData("services/player.json", 2000)]
    [InlineData("services/player.json", 0)]
    [InlineData("services/player.json", null)]
    [InlineData("services/devices.json", 100)]
    [InlineData("services/devices.json", null)]
    [InlineData("client/installation.key", null)]
    [InlineData("client/installation.key", 32)]
    [InlineData("client/auth/????????????????????????????????????????", null)]
    public void AFileThatIsDamagedOrGoneIsReplacedByItsSpare(string files, int? length)
    {
        var before = PlayOnce();
        // The second round damages the file again, so the first recovery must also have left a
        // usable spare.
        for (var start = 1; start <= 2; start++)
        {
            // The wildcards match by name length, so longer names with a suffix such as .spare are
            // left alone.
            var found = Directory.GetFiles(folder, files);
            // Without this a pattern that matches nothing would let the case pass untested.
            Assert.NotEmpty(found);
            Array.ForEach(found, file => Damage(file, length));
            using var game = new GameSession(folder: folder);
            game.GoToTown(Preset.New);
            Assert.Equal(before, TroupeId);
            // Recovery from the spare is silent: the same troupe is back and no problem is
            // reported.
            Assert.Empty(game.TakeProblems());
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerIsToldOfASavedGameThatIsLostAndTheNewTroupeInheritsNothing(bool isBeforeAFirstDay)
    {
        // Adventure 999 marks what the client itself remembers of the old troupe, which the new
        // one must not inherit.
        var before = PlayOnce(() => HomeAdventures.Load().Add(999));
        // With the spare spoiled too there is nothing to recover from. The differing lengths tell
        // the two files apart when they are found again as .old copies.
        Damage("services/player.json", 1000);
        Damage("services/player.json.spare", 2000);

        using var game = new GameSession(folder: folder);
        if (isBeforeAFirstDay)
            game.BeginFirstDay();
        else
            game.SignIn(Preset.New);
        // The message has to name both the file and its folder, so that the player can find what
        // was kept.
        game.WaitFor(() => game.Shows("player.json") && game.Shows(folder));
        game.Settle();
        game.Click("@dialog_button_back");
        game.GoToTown(Preset.New);

        Assert.NotEqual(before, TroupeId);
        Assert.False(HomeAdventures.Load().Contains(999));
        var kept = new DirectoryInfo(Path.Combine(folder, "services")).GetFiles("player.json.*.old");
        Assert.Equal([1000, 2000], kept.Select(file => file.Length).Order());
    }

    [Fact]
    public void ADeviceThatTheServicesHaveLostIsOfferedANewStart()
    {
        PlayOnce();
        Damage("services/devices.json", 100);
        // The client still has its credentials, but neither copy of the device list can confirm
        // them.
        Damage("services/devices.json.spare", 100);

        using var game = new GameSession(folder: folder);
        game.Start();
        game.WaitFor(() => game.Shows("@account.invalid"));
    }

    [Fact]
    public void ARecordingThatIsDamagedInsideIsFetchedAgain()
    {
        using var game = new GameSession(folder: folder);
        game.GoToTitle();
        var (sheet, bank) = (RawAsset.GetRealPath("Sounds/BGM/title.acb"), RawAsset.GetRealPath("Sounds/BGM/title.awb"));
        var whole = File.ReadAllBytes(bank);
        File.Delete(bank);
        // Sixteen bytes from offset 5000 are zeroed and the length stays the same, so comparing
        // sizes cannot reveal the damage.
        File.WriteAllBytes(bank, [.. whole[..5000], .. new byte[16], .. whole[5016..]]);

        // Decoding is what comes upon the damage and sets off the new download. The wait then ends
        // once the file equals the original byte for byte.
        CueSheet.Load(sheet, bank)!.Find(0)!.Layers[0].Decode();
        game.WaitFor(() => File.Exists(bank) && File.ReadAllBytes(bank).SequenceEqual(whole));
    }

    string PlayOnce(Action? atHome = null)
    {
        using var game = new GameSession(folder: folder);
        game.GoToTown(Preset.Mid);
        atHome?.Invoke();
        // Settings are written before the session ends, so the next start finds what atHome
        // changed.
        Settings.Save();
        return TroupeId;
    }

    // The last byte that is left is wrong, so a file can also be damaged at its full length.
    void Damage(string file, int? length)
    {
        var path = Path.Combine(folder, file);
        if (length is not { } left)
        {
            File.Delete(path);
            return;
        }
        // The length must not exceed the file's size, or the slice throws. A length of 100 keeps
        // the first 100 bytes and flips the lowest bit of the last, while 0 leaves an empty file.
        var bytes = File.ReadAllBytes(path)[..left];
        if (left > 0)
            bytes[^1] ^= 1;
        File.WriteAllBytes(path, bytes);
    }
}
