namespace Thandry.Services.Core;

/// <summary>Character buffers to borrow. One comes with whatever its last user left in it.</summary>
public static class UnsafeStringPool
{
    static readonly SizedPool<char> Pool = new(maxCount: 33, shortestLength: 32);

    public static int Pot(int size) => Pool.SizeClass(size);

    public static char[] Borrow(int capacity) => Pool.Take(capacity) ?? new string(' ', Pot(capacity)).ToCharArray();

    public static void Return(char[]? buffer) => Pool.Put(buffer);
}
