namespace Korvane.Town.Member;

/// <summary>Marsaglia's xorshift128. The server replays what is drawn from its seeds, so every bit and the number of draws count.</summary>
public sealed class Xorshift
{
    uint w, x, y, z;

    public Xorshift(uint[] seeds) => SetSeed(seeds);

    /// <summary>False after a seed that was refused: every draw would then be the least.</summary>
    public bool IsSeeded => (w | x | y | z) != 0;

    /// <summary>A seed that is too short or has a zero word changes nothing.</summary>
    public void SetSeed(uint[] seeds)
    {
        if (seeds is [not 0, not 0, not 0, not 0, ..])
            (w, x, y, z) = (seeds[0], seeds[1], seeds[2], seeds[3]);
        else
            Log.Error("seed値に0が設定されています。");
    }

    public void SetSeed(uint seedNumber)
    {
        if (seedNumber == 0)
        {
            Log.Error("seedNumberに0が設定されています。");
            return;
        }
        (w, x, y) = (seedNumber, seedNumber << 13, (seedNumber >> 9) ^ (seedNumber << 19));
        z = y >> 7;
    }

    public uint[] GetSeed() => [w, x, y, z];

    public uint Next()
    {
        var t = x ^ (x << 11);
        (x, y, z) = (y, z, w);
        return w ^= (w >> 19) ^ t ^ (t >> 8);
    }

    /// <summary>Both ends are included. It takes one step, whatever the bounds.</summary>
    public int Range(int min, int max) => min + (int)(Next() % (long)(max - min + 1));
}
