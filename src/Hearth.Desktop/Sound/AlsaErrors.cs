using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Hearth.Desktop;

/// <summary>On a machine without a sound card, Linux's sound library writes pages of errors. One sentence of ours is enough.</summary>
static unsafe class AlsaErrors
{
    internal static void Silence()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out nint library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(nint file, int line, nint function, int error, nint format)
    {
    }
}
